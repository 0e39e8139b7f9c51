import { PLATFORM } from "./device";

/** What a picker gives for a chosen picture. */
export type PickedFile = { uri: string; type?: string; fileName?: string };

/** Adds a picked file to a form. */
export async function appendFile(form: FormData, field: string, file: PickedFile) {
  const uri = PLATFORM === "ios" ? file.uri.replace("file://", "") : file.uri;
  // React Native reads the file itself, by its address.
  form.append(field, { uri, type: file.type, name: file.fileName } as unknown as Blob);
}
