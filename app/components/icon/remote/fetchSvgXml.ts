/**
 * Fetches a drawing's text; error statuses throw, as fetch itself resolves for them.
 */
export async function fetchSvgXml(url: string) {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The drawing was answered with status ${response.status}`);
  return response.text();
}
