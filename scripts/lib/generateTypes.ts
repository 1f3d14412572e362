import { Problem } from './Problem';
import { runTool } from './processes';
import { root } from './workspace';

/** Writes the operation types, and refuses a document that the schema does not allow. */
export async function generateTypes() {
  const { ok, output } = await runTool('graphql-codegen', []);
  if (ok) return;
  throw new Problem(
    `The operation types could not be generated; mend this and try again:\n\n${reasons(output)}`,
  );
}

/** The generator's complaints without its list of tasks around them. */
function reasons(output: string) {
  const complaints = [...output.matchAll(/\[FAILED: (.*?)\]$/gms)].map(([, complaint]) => complaint);
  return (complaints.join('\n') || output).replaceAll(`${root}/`, '').trim();
}
