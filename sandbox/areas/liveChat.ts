import type {
  ChatConfigurationResponse,
  LiveChatResponse,
  SurveyResponse,
} from '../../src/features/messages/chat/types';
import { chatOrganization, conversationsOf, encodePayload, unstaffedButton } from '../chat/conversation.ts';
import { errorResponse } from '../errors.ts';
import type { SandboxPlan } from '../members/types.ts';
import { record } from '../recorder.ts';
import { languageOf, originOf } from '../request.ts';
import { accountOf } from '../settings/accounts.ts';

import type { PlanArea } from './area.ts';
import { publicSiteUrl } from './publicSites.ts';

/** The chat is open for everybody else. */
const problemByMember: Record<string, 'closed' | 'noAgents' | 'englishOnly'> = {
  walter: 'closed',
  noah: 'noAgents',
  victor: 'englishOnly',
};

const closedMessage = {
  en: 'Our agents are here Monday to Friday, 8 a.m. to 6 p.m.',
  es: 'Nuestros agentes atienden de lunes a viernes, de 8 a.m. a 6 p.m.',
};

const link = ({ policyId }: SandboxPlan, path: string) => ({ href: `/api/plans/${policyId}/${path}` });

/** What the app needs before and after a chat. The conversation itself is in `chatService.ts`. */
export const liveChat: PlanArea = (routes, world) => {
  routes.get('/livechat-prechat', (c) => {
    const { firstName, lastName } = c.var.member;
    return c.json<LiveChatResponse>({
      sfSurveyResponse: {
        firstName,
        lastName,
        emailAddress: accountOf(world, c.var.member).info.email,
      },
      _links: { 'livechat-configuration': link(c.var.plan, 'livechat-configuration') },
    });
  });

  routes.get('/livechat-configuration', (c) => {
    const { member, plan } = c.var;
    const problem = problemByMember[member.id];
    const language = languageOf(c);
    if (problem === 'englishOnly' && language !== 'en') {
      return c.json({ type: 'UNSUPPORTED_LANGUAGE', message: 'Live chat is only offered in English.' }, 400);
    }
    return c.json<ChatConfigurationResponse>({
      ...(problem === 'closed'
        ? { status: 'Closed', statusType: 'AfterHours', statusMessage: closedMessage[language] }
        : { status: 'Open' }),
      orgId: chatOrganization,
      buttonId: problem === 'noAgents' ? unstaffedButton : 'member-service',
      deploymentId: 'mobile',
      liveAgentPod: 'chat.velorin.example',
      payload: encodePayload(language),
      templateId: 'MemberService',
      _links: {
        logEvent: link(plan, 'livechat-events'),
        postChatSurvey: link(plan, 'livechat-survey?chatId={chatId}'),
      },
    });
  });

  routes.post('/livechat-events', async (c) => {
    record(world, 'chatEvents', [await c.req.json()]);
    return c.json({});
  });

  routes.get('/livechat-survey', (c) => {
    if (!conversationsOf(world).has(c.req.query('chatId') ?? ''))
      return errorResponse(404, 'There is no such chat.');
    const href = publicSiteUrl(originOf(c), 'https://surveys.example/chat-survey');
    return c.json<SurveyResponse>({ _links: { surveyUrl: { href } } });
  });
};
