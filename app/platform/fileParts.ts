import { File } from "expo-file-system";

/** What a picker gives for a chosen picture. */
export type PickedFile = { uri: string; type?: string; fileName?: string };

/** Adds a picked file to a form. */
export async function appendFile(form: FormData, field: string, picked: PickedFile) {
  const file = new File(picked.uri);
  // The `fetch` of Expo 57 takes no address of a file, only a part that gives its bytes.
  const part = {
    name: picked.fileName ?? file.name,
    type: picked.type ?? file.type,
    bytes: () => file.bytes(),
  };
  form.append(field, part as unknown as Blob);
}
