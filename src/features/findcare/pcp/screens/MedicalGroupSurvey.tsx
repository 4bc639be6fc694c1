/*
 * Asks a member about ongoing care before a medical group change and picks the next step from the
 * answers. Ticks live in local state and pass through toggle, so a non-empty selection is either
 * exactly "none" or names at least one condition. Continue then opens the provider search for the
 * same member, or swaps the questions for a not-eligible panel within the same screen. Nothing
 * here swaps that panel back; its ways on are the contact link and the Done button.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Link } from '@ui/components/Link';
import { FilterOverviewCheckbox } from '@ui/filters/components/FilterOverviewCheckbox';
import { ChatPicture } from '@ui/pictures/ChatPicture';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { PCP_ROUTE_NAMES } from '../../routes';
import { FooterButton } from '../components/FooterButton';
import { useTermsButton } from '../components/useTermsButton';
import { memberName } from '../members';
import { usePcpMember } from '../stores/viewStore';

const none = 'optionsNone';
/**
 * The order matters beyond display, since the position goes into each question's testID. Each
 * value is also the checkbox id and the last part of a translation key: 'pregnancy' is question 1,
 * labelled by screens.medicalGroupSurvey.pregnancy.
 */
const options = [
  'hospitalized',
  'pregnancy',
  'specialtyCare',
  'serviceImmediately',
  'pastSixtyDays',
  none,
] as const;
type Option = (typeof options)[number];

/** "None of these" and the other options exclude each other. */
function toggle(selection: Option[], option: Option): Option[] {
  if (selection.includes(option)) return selection.filter((other) => other !== option);
  // With 'hospitalized' and 'pregnancy' ticked, choosing none gives [none]; ticking 'pregnancy'
  // after that gives ['pregnancy']. Each path builds a new array, which React needs to notice the
  // change.
  return option === none ? [none] : [...selection.filter((other) => other !== none), option];
}

function NotEligible({ onContactUsPress }: { onContactUsPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Column flexGrow={1} alignItems="center" justifyContent="center" p={20} gap={16}>
      <ChatPicture />
      <Heading testID="medical-group-survey-ineligible-title" size="$3" textAlign="center" aria-live="polite">
        {t('screens.medicalGroupSurvey.notEligibleTitle')}
      </Heading>
      <Paragraph textAlign="center">
        {t('screens.medicalGroupSurvey.notEligibleText')}{' '}
        <Link inline underline fontSize="$4" onPress={onContactUsPress}>
          {t('screens.medicalGroupSurvey.notEligibleContactUs')}
        </Link>
      </Paragraph>
    </Column>
  );
}

/** A member in ongoing treatment can't change their medical group. The answers aren't sent or stored. */
export function MedicalGroupSurvey({ navigation, route }: ScreenProps<'MedicalGroupSurvey'>) {
  const { t } = useTranslation();
  const { mid } = route.params;
  const values = { memberName: memberName(usePcpMember(mid)) };
  const [selection, setSelection] = useState<Option[]>([]);
  const [isNotEligible, setIsNotEligible] = useState(false);

  // Testing for none is enough, because toggle never leaves it beside another option. An empty
  // selection would fall into the not-eligible branch, so the button stays disabled until
  // something is ticked.
  const handleContinue = () =>
    selection.includes(none)
      ? navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_SEARCH, { mid })
      : setIsNotEligible(true);

  // Footer and body both branch on isNotEligible, so they change together. useTermsButton is a
  // hook called inside the JSX and has to stay outside those branches to keep the hook order
  // fixed.
  return (
    <BaseScreen
      screenTitle={t('screens.medicalGroupSurvey.title')}
      screenBackgroundColor="$cardBackground"
      headerRight={useTermsButton('medicalGroupDetails')}
      stickyFooter={
        isNotEligible ? (
          <FooterButton
            buttonText={t('screens.medicalGroupSurvey.done')}
            onPress={() => navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_DETAILS)}
          />
        ) : (
          <FooterButton
            testID="medical-group-survey-continue-button"
            buttonText={t('screens.medicalGroupSurvey.continue')}
            disabled={selection.length === 0}
            onPress={handleContinue}
          />
        )
      }
    >
      {isNotEligible ? (
        <NotEligible onContactUsPress={() => navigation.navigate('Account', { screen: 'ContactUs' })} />
      ) : (
        <>
          <Column px={24} py={20} gap={4} borderBottomWidth={1} borderColor="$cardBorderColor">
            <Heading fontSize={18} lineHeight={24}>
              {t('screens.medicalGroupSurvey.eligibilityTitle')}
            </Heading>
            <Paragraph>{t('screens.medicalGroupSurvey.eligibilitySubtitle', values)}</Paragraph>
          </Column>
          <Column testID="medical-group-survey-questions">
            {options.map((option, position) => (
              <Column key={option} testID={`medical-group-survey-question-${position}`}>
                <FilterOverviewCheckbox
                  checkboxId={option}
                  label={t(`screens.medicalGroupSurvey.${option}`, values)}
                  checked={selection.includes(option)}
                  onCheckedChange={() => setSelection(toggle(selection, option))}
                />
              </Column>
            ))}
          </Column>
        </>
      )}
    </BaseScreen>
  );
}
