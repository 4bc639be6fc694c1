import { useTranslation } from 'react-i18next';

import type { glossaryComponentTexts } from '@resources/translations/components/glossary';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GlossaryCard } from './GlossaryCard';

export type GlossaryTerm = Exclude<keyof typeof glossaryComponentTexts.glossary, 'questions'>;

interface GlossaryProps {
  termKeys: readonly GlossaryTerm[];
  /** Values interpolated into the definitions, such as the region of the member's plan. */
  termDefinitionContext?: Record<string, string>;
  /** If omitted, terms are separated by a divider. */
  showSeparator?: boolean;
  hideFooter?: boolean;
  isClaimStatus?: boolean;
  testID?: string;
}

const QuestionsFooter = () => {
  const { t } = useTranslation();
  return (
    <Column mt={16} mb={32} gap={8}>
      <Paragraph size="$3" fontWeight="700">
        {t('components.glossary.questions.title')}
      </Paragraph>
      <Paragraph size="$3">{t('components.glossary.questions.info')}</Paragraph>
    </Column>
  );
};

/** Explains terms of the plan: `<Glossary termKeys={['deductible', 'copay']} />`. */
export const Glossary = ({
  termKeys,
  termDefinitionContext = {},
  showSeparator,
  hideFooter = false,
  isClaimStatus,
  testID,
}: GlossaryProps) => {
  const { t } = useTranslation();
  return (
    <Column px={20} testID={testID}>
      {termKeys.map((key, index) => (
        <GlossaryCard
          key={key}
          term={t(`components.glossary.${key}.term`)}
          definition={t(`components.glossary.${key}.definition`, {
            defaultValue: '',
            ...termDefinitionContext,
          })}
          showSeparator={showSeparator ?? index < termKeys.length - 1}
          isClaimStatus={isClaimStatus}
        />
      ))}
      {!hideFooter && <QuestionsFooter />}
    </Column>
  );
};
