import { useTranslation } from 'react-i18next';

import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { currentUserSelector } from '@core/store/userSelectors';
import { formattedDate } from '@core/utils/dates';
import { mockHomescreenMedicalDeductible } from '@resources/samples/spending/placeholder';
import { Row } from '@ui/primitives/Box';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import { colorTokens as token } from '@ui/theme/colorTokens';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { generateHomescreenSpendingHeading } from '../../spending/headings';
import type { HomescreenSpendingItem } from '../../spending/homeFigures';
import { SPENDING_CATEGORY_TYPE } from '../../spending/types';
import { useGetHomeScreenSpending } from '../../spending/useSpending';

import { DashboardSection } from './DashboardSection';
import { SpendingCard } from './SpendingCard';

const margin = 20;
const placeholders = [mockHomescreenMedicalDeductible, mockHomescreenMedicalDeductible];

const colorsByPosition = [
  {
    progressColor: token.primaryBlueLight,
    progressStartingColor: token.teal,
    progressEndingColor: token.tealDark,
  },
  {
    progressColor: token.purpleLight,
    progressStartingColor: token.purple,
    progressEndingColor: token.purpleDark,
  },
];

/** Two rings with the plan's most important limits, side by side unless the text is large. */
export function SpendingSection() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { dateOfBirth } = useAppSelector(currentUserSelector);
  const isStacked = useActiveTheme().isTextLarge;
  const width = useAppDimensions().width - 2 * margin;
  const { canViewSpending, hasSpending, spendingData, spendingLoading, spendingError, handleGetSpending } =
    useGetHomeScreenSpending();
  if (!canViewSpending || !(hasSpending || spendingLoading || spendingError)) return null;

  const openSpending = () => navigation.navigate(DASHBOARD_ROUTE_NAMES.SPENDING);

  /** A member who isn't covered sees a relative's amounts, so the title says whose they are. */
  const titleOf = (item: HomescreenSpendingItem) => {
    const heading = generateHomescreenSpendingHeading(item.type, item.planCategory, item.spendingCategory);
    const isOwn = item.type === SPENDING_CATEGORY_TYPE.FAMILY || item.dateOfBirth === dateOfBirth;
    if (isOwn) return heading;
    return [heading, item.name, formattedDate(item.dateOfBirth)].filter(Boolean).join('\n');
  };

  return (
    <DashboardSection
      testID="home-spending-section"
      heading={t('screens.home.spending.title')}
      onSeeAll={openSpending}
      isError={spendingError}
      errorTitle={t('screens.home.section.spendingErrorTitle')}
      onRetry={handleGetSpending}
      isBelowFold
    >
      <Row flexDirection={isStacked ? 'column' : 'row'} mx={margin} gap={margin}>
        {(spendingLoading ? placeholders : spendingData).map(
          (item, position) =>
            item && (
              <SpendingCard
                key={position}
                {...colorsByPosition[position]}
                title={titleOf(item)}
                amountSpent={item.spent ?? 0}
                totalAmount={item.limit ?? 0}
                strokeWidth={18}
                width={isStacked ? width : (width - margin) / 2}
                onPress={openSpending}
              />
            ),
        )}
      </Row>
    </DashboardSection>
  );
}
