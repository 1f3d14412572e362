import type { SharedList } from './SharedList';

const ADDING = {
  title: "You're contributing to {name}'s list",
  subtitle: 'Browse what’s already been added to the list or explore places to add to the list',
};

type Texts = { title: string; subtitle?: string };

/** What the invitation card says to the owner, to a friend who may add, and to anybody else. */
export function getCardTexts(list: SharedList | undefined, isCollaborator?: boolean): Texts {
  if (list?.is_owner) {
    return list.collaborators.length > 0
      ? { title: "You're sharing this list with friends!" }
      : { title: 'Invite friends to add to the list!' };
  }
  if (!list || isCollaborator === undefined) return { title: '' };
  const { title, subtitle }: Texts = isCollaborator ? ADDING : { title: "You're viewing {name}'s list" };
  // A function, because a name may hold a "$&".
  return { title: title.replace('{name}', () => list.owner_name), subtitle };
}
