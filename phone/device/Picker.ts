import type { TestFile } from '../../e2e/app';
import { copyToCache } from './fileSystem';

type Copy = ReturnType<typeof copyToCache>;

/** The member who is asked for files or photos. Picks nothing, unless the test has said what. */
export class Picker {
  private next: readonly TestFile[] | null = null;

  /** What the next question gets. */
  choose(files: readonly TestFile[]) {
    this.next = files;
  }

  private answer(describe: (file: Copy) => object) {
    const files = this.next;
    this.next = null;
    return { canceled: !files, assets: files?.map(copyToCache).map(describe) ?? null };
  }

  pickDocuments = ({ copyToCacheDirectory = true }) => {
    // DocumentPickerModule.kt does it on the thread that draws, however large the files are.
    if (copyToCacheDirectory) throw new Error('The phone stands still while the picker copies files');
    return this.answer(({ type, ...file }) => ({ ...file, mimeType: type, lastModified: Date.now() }));
  };

  pickMedia = () =>
    this.answer(({ uri, name, type, size }) => ({
      uri,
      fileName: name,
      fileSize: size,
      mimeType: type,
      type: type.split('/')[0],
      width: 1024,
      height: 1024,
    }));
}
