import { logOutSuccess } from '@core/store/userSlice';
import { startSession } from '@testing/pipelineFixture';

import { resetMemberData } from './memberData';
import { createMemberStore } from './memberStore';

it('forgets what the member entered at sign-out, and at a plan switch unless it holds for all plans', () => {
  const { store } = startSession();
  const ofPlan = createMemberStore(() => ({ text: '' }));
  const ofMember = createMemberStore(() => ({ text: '' }), { survivesPlanSwitch: true });
  const texts = () => [ofPlan.getState().text, ofMember.getState().text];
  [ofPlan, ofMember].forEach((useStore) => useStore.setState({ text: 'entered' }));

  resetMemberData();
  expect(texts()).toEqual(['', 'entered']);

  store.dispatch(logOutSuccess());
  resetMemberData();
  expect(texts()).toEqual(['', '']);
});
