import { useTranslation } from 'react-i18next';

import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { allPlansSelector, selectedPlanSelector, userFirstNameSelector } from '@core/store/userSelectors';
import { IconButton } from '@ui/components/IconButton';
import { MailIcon } from '@ui/icons/MailIcon';
import { UserIcon } from '@ui/icons/UserIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';

import { PlanLine } from './PlanLine';

const iconButton = { variant: 'tertiary', width: 44, height: 44 } as const;

/** The dashboard's header: the member, their plan, and the way to messages and settings. */
export function Greeting() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const name = useAppSelector(userFirstNameSelector).trim();
  const plan = useAppSelector(selectedPlanSelector);
  const hasSeveralPlans = useAppSelector(allPlansSelector).length > 1;

  return (
    <Column
      testID="home-screen-greeting-container"
      px={20}
      pt={12}
      pb={8}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      {/* The margin aligns the last icon, rather than its wider touch target, with the cards below. */}
      <Row alignItems="center" mr={-10}>
        <Heading level={1} size="$3" flex={1}>
          {name ? t('screens.home.hello', { name }) : t('screens.home.helloWithoutName')}
        </Heading>
        <IconButton
          {...iconButton}
          icon={<MailIcon color="$homeIconColor" />}
          aria-label={t('screens.home.messages')}
          testID="home-messages-btn"
          onPress={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.MESSAGE_CENTER)}
        />
        <IconButton
          {...iconButton}
          icon={<UserIcon color="$homeIconColor" />}
          aria-label={t('controls.account')}
          testID="home-account-btn"
          onPress={() => navigation.navigate(DASHBOARD_ROUTE_NAMES.ACCOUNT)}
        />
      </Row>
      <Column minHeight={36}>
        {plan && (
          <PlanLine
            plan={plan}
            onPress={
              hasSeveralPlans ? () => navigation.navigate(DASHBOARD_ROUTE_NAMES.PLAN_SELECTION) : undefined
            }
          />
        )}
      </Column>
    </Column>
  );
}
