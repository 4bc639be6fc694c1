import { ClaimNavigator } from '@features/claims/entries';
import { FindCareNavigator } from '@features/findcare/entries';
import { MyHealthHistoryNavigator } from '@features/healthhistory/entries';
import { LiveChatNavigator, PostChatSurvey } from '@features/messages/chat/entries';
import { MessageCenterNavigator } from '@features/messages/inbox/entries';
import { PharmacyNavigator } from '@features/pharmacy/entries';
import { CoverageNavigator } from '@features/plan/coverage/entries';
import { IdCardsNavigator } from '@features/plan/idcards/entries';
import { PlanSelection } from '@features/plan/selection/entries';
import { SpendingNavigator } from '@features/plan/spending/entries';
import { PriorAuthReferralsNavigator } from '@features/priorauth/entries';
import { settingsEntries } from '@features/settings/entries';

const areas = [
  FindCareNavigator,
  IdCardsNavigator,
  ClaimNavigator,
  CoverageNavigator,
  SpendingNavigator,
  PharmacyNavigator,
  ...settingsEntries,
  MessageCenterNavigator,
  LiveChatNavigator,
  PostChatSurvey,
  PriorAuthReferralsNavigator,
  MyHealthHistoryNavigator,
  PlanSelection,
];

/** Downloads the areas that are one tap away, so that opening them doesn't wait for a slow network. */
export const preloadAreas = (): void => areas.forEach((area) => area.preload());
