interface FormFile {
  readonly name: string;
  readonly blob: Blob;
  readonly data: { readonly uri: string };
}

/** Puts a picked file into a form. The phone's network reads it from where it lies. */
export function createFileForm(field: string, { name, blob, data }: FormFile): FormData {
  const form = new FormData();
  const type = blob.type || 'application/octet-stream'; // Android sends no file without one
  form.append(field, { uri: data.uri, name, type } as unknown as Blob);
  return form;
}
