/** What a picker gives for a chosen picture. */
export type PickedFile = { uri: string; type?: string; fileName?: string };

/** Adds a picked file to a form. */
export async function appendFile(form: FormData, field: string, file: PickedFile) {
  const content = await (await fetch(file.uri)).blob();
  form.append(field, content, file.fileName ?? "picture");
}
