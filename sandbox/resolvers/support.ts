/*
 * Lists the ways to contact support, with page links built from the request's origin.
 */
import type { Resolvers } from '../context';
import { paths } from '../paths';

const chat = {
  type: 'CHAT',
  icon: 'chat-teardrop-dots-two-tone',
  title: { text: 'Chat with us' },
  subtitle: { text: 'Replies in minutes', color: '#0B7F52' },
};

const callback = (web: string) => ({
  type: 'REQUEST_CALLBACK',
  icon: 'call-bell-two-tone',
  title: { text: 'Request a call' },
  subtitle: { text: 'Within two hours' },
  url: `${web}/support/request-a-call`,
});

const meeting = (web: string) => ({
  type: 'SCHEDULE_MEETING',
  icon: 'video-conference-two-tone',
  title: { text: 'Book a meeting' },
  subtitle: { text: '15 minutes, by video' },
  url: `${web}/support/book-a-meeting`,
});

export const resolvers: Resolvers = {
  Query: {
    // A call-back is offered only to a signed-in user with a saved phone number; everyone else,
    // including signed-out visitors, gets chat and a meeting. Chat is the one option without a
    // url.
    lagunexContactOptions(_root, _args, { viewer, origin }) {
      const web = origin + paths.web;
      return {
        open_chat_directly: false,
        options: viewer?.phone ? [chat, callback(web), meeting(web)] : [chat, meeting(web)],
      };
    },
  },
};
