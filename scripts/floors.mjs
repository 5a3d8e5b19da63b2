import { dirname, relative } from 'node:path';

/** Whether an import takes types only: those may come from anywhere. */
const isTypes = ({ importKind, exportKind, specifiers }) =>
  importKind === 'type' ||
  exportKind === 'type' ||
  (specifiers?.length > 0 && specifiers.every((one) => (one.importKind ?? one.exportKind) === 'type'));

/**
 * A rule for the linter: what stands in `src` takes code only from its own folder and from those before it in the
 * rule's list.
 */
const order = {
  meta: { type: 'problem', schema: [{ type: 'array', items: { type: 'string' } }] },
  create(context) {
    const source = `${context.cwd}/src`;
    const folders = context.options[0];
    const place = (path) => folders.findIndex((folder) => path.startsWith(`${folder}/`));
    const file = relative(source, context.filename);
    const own = place(file);
    if (own < 0) {
      if (folders.some((folder) => folder.startsWith(`${dirname(file)}/`))) return {};
      return {
        Program: (node) => context.report({ node, message: 'This folder needs a place in .oxlintrc.json.' }),
      };
    }

    const check = (node) => {
      const from = node.source?.value;
      if (!from || isTypes(node)) return;
      const path = from.startsWith('@/')
        ? from.slice(2)
        : from.startsWith('.')
          ? relative(source, `${dirname(context.filename)}/${from}`)
          : null;
      if (path && place(path) > own)
        context.report({
          node: node.source,
          message: `${folders[own]} stands below ${folders[place(path)]}, and can't take anything from there.`,
        });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};

export default { meta: { name: 'floors' }, rules: { order } };
