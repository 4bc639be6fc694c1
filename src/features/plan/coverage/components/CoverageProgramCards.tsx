import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { COVERAGE_ROUTE_NAMES, type CoveragePlanParams } from '../routes';
import type { CoveragePrograms } from '../types';

interface ProgramCardProps {
  heading: string;
  text: string;
  onPress: () => void;
}

export const ProgramCard = ({ heading, text, onPress }: ProgramCardProps) => (
  <Pressable
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    gap={8}
    p={16}
    bg="$cardBackground"
    borderBottomWidth={1}
    borderColor="$cardBorderColor"
  >
    <Column flex={1}>
      <Paragraph fontWeight="700">{heading}</Paragraph>
      <Paragraph size="$3" color="$textGrayColor" numberOfLines={1}>
        {text}
      </Paragraph>
    </Column>
    <ChevronIcon />
  </Pressable>
);

interface CoverageProgramCardsProps {
  programs: CoveragePrograms;
  plan: CoveragePlanParams;
}

export function CoverageProgramCards({ programs: { keswin, accessHope }, plan }: CoverageProgramCardsProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!keswin && !accessHope) return null;
  const [keswinIntroduction] = t('screens.keswin.text', { returnObjects: true }) as string[];
  return (
    <Column mt={32} borderTopWidth={1} borderColor="$cardBorderColor">
      {keswin && (
        <ProgramCard
          heading={t('screens.keswin.heading')}
          text={keswinIntroduction}
          onPress={() => navigation.navigate(COVERAGE_ROUTE_NAMES.KESWIN_PROGRAM, plan)}
        />
      )}
      {accessHope ? (
        <ProgramCard
          heading={t('screens.accessHope.heading')}
          text={t('screens.accessHope.subheading')}
          onPress={() => navigation.navigate(COVERAGE_ROUTE_NAMES.ACCESS_HOPE_PROGRAM, plan)}
        />
      ) : null}
    </Column>
  );
}
