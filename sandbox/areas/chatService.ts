import { Hono } from 'hono';

import {
  NO_AGENTS_AVAILABLE,
  type ChatStartConfiguration,
  type PreChatField,
} from '../../src/platform/chat/types.ts';
import {
  chatOrganization,
  conversationsOf,
  endConversation,
  say,
  startConversation,
  unstaffedButton,
  type Conversation,
} from '../chat/conversation.ts';
import { conversationPage } from '../chat/conversationPage.ts';
import { errorResponse } from '../errors.ts';
import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

/** Stands in for the service behind the native chat module. */
export const chatService: ServiceArea = (app, world) => {
  app.post('/chat/sessions', async (c) => {
    const start = await c.req.json<{ configuration: ChatStartConfiguration; fields: PreChatField[] }>();
    if (start.configuration.orgId !== chatOrganization)
      return errorResponse(400, 'The organization is unknown.');
    if (start.configuration.buttonId === unstaffedButton) return errorResponse(503, NO_AGENTS_AVAILABLE);
    // Ids are opaque. This one only survives in a URL if it is percent-encoded.
    const id = `chat+${conversationsOf(world).size + 1}`;
    conversationsOf(world).set(id, startConversation(id, start.fields));
    record(world, 'chatStarts', [start]);
    return c.json({ id });
  });

  const session = new Hono<{ Variables: { conversation: Conversation } }>();
  session.use(async (c, next) => {
    const conversation = conversationsOf(world).get(c.req.param('id') ?? '');
    if (!conversation) return errorResponse(404, 'There is no such chat.');
    c.set('conversation', conversation);
    return next();
  });

  session.get('/', (c) => c.html(conversationPage(c.var.conversation)));

  session.get('/events', (c) => c.json(c.var.conversation.events.slice(Number(c.req.query('after') ?? 0))));

  session.post('/lines', async (c) => {
    const { conversation } = c.var;
    if (conversation.isOver) return errorResponse(400, 'The chat has ended.');
    const before = conversation.lines.length;
    say(conversation, (await c.req.json<{ text: string }>()).text);
    return c.json(conversation.lines.slice(before));
  });

  session.post('/end', (c) => {
    endConversation(c.var.conversation, 'EndedByClient');
    record(world, 'chatEnds', [c.req.param('id')]);
    return c.json({});
  });

  app.route('/chat/sessions/:id', session);
};
