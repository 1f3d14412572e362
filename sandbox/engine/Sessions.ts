import { randomBytes } from 'node:crypto';
import type { Region } from '../context';

const RENEW_AFTER_MS = 24 * 60 * 60 * 1000;

interface Session {
  userId: number;
  region: Region;
  /** The newest of the session's tokens. Older ones stay good: requests under way still carry them. */
  token: string;
  issuedAt: number;
}

export class Sessions {
  private readonly byToken = new Map<string, Session>();

  constructor(private readonly now: () => Date) {}

  /** Returns the access token, which only this region's endpoint accepts. */
  open(userId: number, region: Region): string {
    const session = { userId, region, token: '', issuedAt: 0 };
    this.issueToken(session);
    return session.token;
  }

  /** Whose `authorization` header this is, with the token to use from now on when it has aged. */
  identify(authorization: string, region: Region): { userId: number; renewedToken?: string } | undefined {
    const token = /^Bearer (\S+)$/i.exec(authorization)?.[1];
    const session = token ? this.byToken.get(token) : undefined;
    if (session?.region !== region) return undefined;
    if (this.now().getTime() - session.issuedAt >= RENEW_AFTER_MS) this.issueToken(session);
    return { userId: session.userId, renewedToken: session.token === token ? undefined : session.token };
  }

  /** Ends the session, and with it every token that it has had. */
  revoke(token: string): void {
    const revoked = this.byToken.get(token);
    for (const [key, session] of this.byToken) {
      if (session === revoked) this.byToken.delete(key);
    }
  }

  closeAll(userId: number): void {
    for (const [key, session] of this.byToken) {
      if (session.userId === userId) this.byToken.delete(key);
    }
  }

  clear(): void {
    this.byToken.clear();
  }

  private issueToken(session: Session): void {
    session.token = randomBytes(24).toString('hex');
    session.issuedAt = this.now().getTime();
    this.byToken.set(session.token, session);
  }
}
