import { useTranslation } from 'react-i18next';

import type { CoverageRecord } from '@features/plan/coverage/public';
import { FormFieldInput } from '@ui/components/FormFieldInput';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';
import { FormFieldTextArea } from '@ui/components/FormFieldTextArea';
import { Row } from '@ui/primitives/Box';

import { ReadOnlyField } from '../../components/ReadOnlyField';
import type { Draft } from '../draft';
import { selectAllMessageCategories, selectMessageCenterCoverages } from '../selectors';
import type { MessageCategory } from '../types';

interface DraftFieldsProps {
  draft: Draft;
  onChange: (changes: Partial<Draft>) => void;
  categories?: readonly MessageCategory[];
  coverages?: readonly CoverageRecord[];
}

const required = (label: string) => `* ${label}`;

export function DraftFields({ draft, onChange, categories, coverages }: DraftFieldsProps) {
  const { t } = useTranslation();
  const { planName, groupNumber, subscriberNumber } = selectMessageCenterCoverages(coverages);
  const isReply = draft.msgId !== '';
  const to = t('screens.newMessage.labelTo');
  const subject = t('screens.newMessage.labelSubject');
  return (
    <>
      {isReply ? null : <ReadOnlyField label={t('screens.newMessage.labelPlanName')} value={planName} />}
      <Row flexWrap="wrap" gap={16}>
        <ReadOnlyField label={t('screens.newMessage.labelGroupNumber')} value={groupNumber} />
        <ReadOnlyField label={t('screens.newMessage.labelSubscriberNumber')} value={subscriberNumber} />
      </Row>
      {isReply ? (
        <>
          <ReadOnlyField testID="new-message-disabled-to-input" label={to} value={draft.msgSubject} />
          <ReadOnlyField testID="newMessage.formSubject" label={subject} value={draft.msgSubjectLine} />
        </>
      ) : (
        <>
          <FormFieldSelect
            testID="new-message-categories-select"
            labelText={required(to)}
            placeholder={t('screens.newMessage.placeholderTo')}
            items={selectAllMessageCategories(categories)}
            value={draft.msgSubject}
            onValueChange={(msgSubject) => onChange({ msgSubject })}
          />
          <FormFieldInput
            testID="newMessage.formSubject"
            labelText={required(subject)}
            placeholder={t('screens.newMessage.placeholderSubject')}
            value={draft.msgSubjectLine}
            onChangeText={(msgSubjectLine) => onChange({ msgSubjectLine })}
          />
        </>
      )}
      <FormFieldTextArea
        labelText={required(t('screens.newMessage.labelMessage'))}
        placeholder={t('screens.newMessage.placeholderMessage')}
        minHeight={120}
        value={draft.msgBody}
        onChangeText={(msgBody) => onChange({ msgBody })}
      />
    </>
  );
}
