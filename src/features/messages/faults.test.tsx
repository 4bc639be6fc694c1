import { fireEvent, screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import { LiveChatNavigator, PostChatSurvey } from './chat/LiveChatNavigator';
import { chatSessionStore } from './chat/chatSessionStore';
import { ContactUs } from './contact/ContactUs';
import { MessageCenterNavigator } from './inbox/MessageCenterNavigator';

const member = 'elena';

describeFaults('the mailbox', {
  member,
  path: '*/customerServiceMessages',
  open: ({ open }) => open(MessageCenterNavigator),
  loaded: () => screen.findByText('A letter about your recent claim'),
});

describeFaults('a thread', {
  member,
  path: '*/customerServiceMessages',
  open: ({ open }) =>
    open(MessageCenterNavigator, { screen: 'MessageDetail', params: { messageId: '510001' } }),
  loaded: () => screen.findByTestId('message-detail-2'),
});

describeFaults('the categories of a new message', {
  member,
  path: '*/customerServiceCategories',
  open: ({ open }) => open(MessageCenterNavigator, { screen: 'NewMessage' }),
  loaded: () => screen.findByPlaceholderText('Subject'),
});

describeFaults('the plan of a new message', {
  member,
  path: '*/coverages',
  open: ({ open }) => open(MessageCenterNavigator, { screen: 'NewMessage' }),
  loaded: () => screen.findByPlaceholderText('Subject'),
});

describeFaults('the log of a closed chat', {
  member: 'walter',
  path: '*/livechat-events',
  open: ({ open }) => open(LiveChatNavigator, { screen: 'PreChat' }),
  loaded: () => screen.findByText(/Monday to Friday/),
  retry: null,
});

for (const request of ['prechat', 'configuration']) {
  describeFaults(`the chat's ${request} request`, {
    member,
    path: `*/livechat-${request}`,
    open: ({ open }) => open(LiveChatNavigator, { screen: 'PreChat' }),
    loaded: () => screen.findByText(/^Elena$/i),
  });
}

describeFaults('the chat survey', {
  member,
  path: '*/livechat-survey',
  async open({ open }) {
    chatSessionStore.getState().setPostChatSurveyUrl('/api/plans/8210450011/livechat-survey');
    await open(PostChatSurvey);
    await fireEvent.press(screen.getByRole('button', { name: 'Start Survey' }));
  },
  // The retry is in a system alert; see chatScreens.test.tsx.
  retry: null,
  loaded: () => screen.findByText('Previous screen'),
});

describeFaults('the contacts', {
  member,
  path: '*/contacts',
  open: ({ open }) => open(ContactUs),
  loaded: () => screen.findByText('Customer Service'),
  retry: null,
});
