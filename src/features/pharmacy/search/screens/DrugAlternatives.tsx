import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Link } from '@ui/components/Link';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { SegmentedControlTab } from '@ui/components/SegmentedControlTab';
import { MedicationSearchPicture } from '@ui/pictures/MedicationSearchPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import {
  drugAlternativesErrorSelector,
  drugAlternativesLoadingSelector,
  drugAlternativesSelector,
} from '../../core/selectors/drugSearch';
import { getDrugAlternatives, updatePreviouslyViewedNdcs } from '../../core/slice';
import type { Link as ResponseLink } from '../../core/types/common';
import { DrugCards } from '../drugs/DrugCards';
import { DrugScreen } from '../drugs/DrugScreen';
import { InfoSheet } from '../drugs/InfoSheet';

/** The covered generic equivalents and therapeutic alternatives, which the drug details screen has requested. */
export function DrugAlternatives({ navigation, route }: ScreenProps<'DrugAlternatives'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState(route.params?.tab ?? 'generic');
  const [sheet, setSheet] = useState<'tiers' | 'disclaimer'>();
  const tiers = useAppSelector(drugAlternativesSelector)[tab];
  const isLoading = useAppSelector(drugAlternativesLoadingSelector);
  const hasError = useAppSelector(drugAlternativesErrorSelector);

  const open = (ndc: string) => {
    dispatch(updatePreviouslyViewedNdcs({ ndc, addOrRemove: 'add' }));
    navigation.navigate('DrugDetails');
  };

  // Without a link nothing was requested for this drug, and whatever is stored belongs to an earlier one.
  const list = (link: ResponseLink | undefined) => {
    if (link && isLoading) return <LoadingScreen />;
    if (link && hasError) {
      return (
        <ErrorScreen
          heading={t('screens.drugDetails.error.title')}
          text={t('screens.drugDetails.error.message')}
          imageBottomSpacing={16}
          onRetry={() => dispatch(getDrugAlternatives(link))}
        />
      );
    }
    if (link && tiers)
      return <DrugCards data={tiers} onExplainTiers={() => setSheet('tiers')} onOpen={open} />;
    return (
      <ErrorScreen
        image={<MedicationSearchPicture />}
        imageBottomSpacing={16}
        heading={t('screens.drugAlternatives.noResults')}
        text={t(`screens.drugAlternatives.${tab}.noResults`)}
      />
    );
  };

  return (
    <DrugScreen title={t('screens.drugAlternatives.screenTitle')}>
      {(details) => (
        <>
          <SegmentedControlTab
            items={[
              { value: 'generic', label: t('screens.drugAlternatives.generic.title') },
              { value: 'therapeutic', label: t('screens.drugAlternatives.therapeutic.title') },
            ]}
            value={tab}
            onValueChange={(value) => setTab(value === 'therapeutic' ? value : 'generic')}
          />
          <Column mx={20} mt={20} gap={12}>
            <Paragraph size="$3">{t(`screens.drugAlternatives.${tab}.description`)}</Paragraph>
            {tab === 'therapeutic' ? (
              <Paragraph size="$3">{t('screens.drugAlternatives.therapeutic.note')}</Paragraph>
            ) : null}
          </Column>
          <Column flexGrow={1} minHeight={120}>
            {list(details._links['therapeutic-alternatives'])}
          </Column>
          <Column alignItems="center" my={12}>
            <Link underline p={12} onPress={() => setSheet('disclaimer')}>
              {t('screens.drugAlternatives.disclaimer.title')}
            </Link>
          </Column>
          {(['tiers', 'disclaimer'] as const).map((name) => (
            <InfoSheet
              key={name}
              title={t(`screens.drugAlternatives.${name}.title`)}
              height={name === 'tiers' ? 65 : 70}
              open={sheet === name}
              onClose={() => setSheet(undefined)}
            >
              <Paragraph>{t(`screens.drugAlternatives.${name}.description`)}</Paragraph>
            </InfoSheet>
          ))}
        </>
      )}
    </DrugScreen>
  );
}
