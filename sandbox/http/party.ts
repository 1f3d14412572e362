/*
 * Draws people for the pages: their faces, and a sentence on who is in. Names and picture paths
 * are escaped here, so the results go into HTML as they are.
 */
import type { User } from '../data/User';
import { escapeHtml } from './webPage';

const FACES = 4;
const list = new Intl.ListFormat('en-US');

export const PARTY_STYLE = `
  .party { display: flex; align-items: center; margin: 16px 0 0; color: #12283A; }
  .party img, .party b { flex: none; width: 44px; height: 44px; margin-right: -10px; border: 3px solid #fff;
    border-radius: 50%; background: #FFC53D; line-height: 38px; text-align: center; object-fit: cover; }
  .party span { margin-left: 20px; text-wrap: balance; }`;

export const nameOf = ({ firstName }: User) => escapeHtml(firstName || 'Your friend');

export const drawFace = ({ avatarPath, firstName }: User) =>
  avatarPath
    ? `<img src="${escapeHtml(avatarPath)}" alt="">`
    : `<b aria-hidden="true">${escapeHtml(firstName.charAt(0))}</b>`;

/** Who is there already. */
export function drawParty(party: User[]): string {
  const names = party.map(nameOf);
  // Leaves three names and one entry for the rest: of six people, three are named, followed by "3
  // more", beside four faces.
  if (names.length > FACES) names.splice(FACES - 1, names.length, `${names.length - FACES + 1} more`);
  return `<p class="party">${party.slice(0, FACES).map(drawFace).join('')}
    <span>${list.format(names)} ${party.length > 1 ? 'are' : 'is'} in.</span></p>`;
}
