/*
 * Starts the sandbox on the port from PORT, or on the default one, and prints how to sign in. A
 * port that is malformed, taken or forbidden becomes a Problem that quotes the command to run
 * instead.
 */
import { demoAccounts } from '../../sandbox/demoAccounts';
import { DEFAULT_PORT } from '../../sandbox/paths';
import { type SandboxOptions, startSandbox } from '../../sandbox/startSandbox';
import { Problem } from './Problem';
import { bold, cyan, dim } from './terminal';

/** Starts the sandbox for a person, on the port they chose. */
export async function openSandbox(command: string, fallback: SandboxOptions['fallback']) {
  const chosen = process.env.PORT || String(DEFAULT_PORT);
  const port = Number(chosen);
  const withPort = (other: number) => `run "PORT=${other} ${command}"`;
  // The pattern is tested on the text, since Number would also take "1e3" or "0x50". Port 0
  // passes.
  if (!/^\d+$/.test(chosen) || port > 65535) {
    throw new Problem(`PORT must be a number up to 65535, not "${chosen}": ${withPort(DEFAULT_PORT)}.`);
  }

  try {
    return await startSandbox({ port, fallback });
  } catch (error) {
    const { code, syscall } = error as NodeJS.ErrnoException;
    // Only a failure to listen is about the port; other errors go on unchanged.
    if (syscall !== 'listen') throw error;
    // With 4000 taken it proposes 4001; after 65535 there is no next port, so it proposes the
    // default.
    throw new Problem(
      code === 'EADDRINUSE'
        ? `Port ${port} is taken: stop the program that uses it, or ${withPort(port === 65535 ? DEFAULT_PORT : port + 1)}.`
        : `Port ${port} may not be used here (${code}): ${withPort(DEFAULT_PORT + 1)}.`,
    );
  }
}

export function printWelcome(url: string) {
  const { guest, host, newcomerPhone, verificationCode } = demoAccounts;
  const signIn = ({ phone, email, password }: typeof guest | typeof host) =>
    `${phone}  ${dim('or')}  ${email} ${dim('with the password')} ${password}`;

  console.log(`
  ${bold('Lagunex')} is open at ${bold(cyan(url))}

  Guest      ${signIn(guest)}
  Host       ${signIn(host)}
  Newcomer   ${newcomerPhone}
  SMS code   ${verificationCode}

  ${dim('Ctrl-C stops it. The marketplace starts afresh each time.')}
`);
}
