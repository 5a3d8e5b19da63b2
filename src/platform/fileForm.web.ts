interface FormFile {
  readonly name: string;
  readonly blob: Blob;
}

export function createFileForm(field: string, { name, blob }: FormFile): FormData {
  const form = new FormData();
  form.append(field, blob, name);
  return form;
}
