/** What the text holds, unchecked; null if it is no JSON. */
export function parseJson<Value = unknown>(text: string): Value | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
