import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { tryDecodeBase64 } from '@core/utils/text';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import type { MonographSection } from '../../../core/transforms/drugTexts';
import type { MonographDetails } from '../../../core/types/drugs';

function AccordionItem({ section, monograph }: { section: MonographSection; monograph: MonographDetails }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Column bg="$cardBackground" borderBottomWidth={1} borderColor="$cardBorderColor">
      <Pressable
        aria-expanded={isOpen}
        flexDirection="row"
        alignItems="center"
        gap={12}
        px={20}
        py={14}
        style={{ outlineOffset: -2 }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Paragraph fontWeight="700" flex={1}>
          {section.heading}
        </Paragraph>
        <ChevronIcon direction={isOpen ? 'up' : 'down'} />
      </Pressable>
      {isOpen &&
        section.keys.map((key) => {
          const entry = monograph[key];
          const text = tryDecodeBase64(entry?.data) ?? t('screens.pharmacyRxDetails.drugInfo.error.heading');
          return (
            entry && (
              <Column key={key} px={20} pb={16} gap={4}>
                {entry.title ? (
                  <Heading level={3} fontSize={14} lineHeight={20}>
                    {entry.title}
                  </Heading>
                ) : null}
                {text ? <Paragraph size="$3">{text}</Paragraph> : null}
              </Column>
            )
          );
        })}
    </Column>
  );
}

interface DrugInfoAccordionProps {
  monographDetails?: MonographDetails;
  /** The sections to show. */
  monographDetailsMap?: readonly MonographSection[];
}

/** A drug's monograph, edge to edge. Any number of sections can be open. */
export function DrugInfoAccordion({ monographDetails, monographDetailsMap }: DrugInfoAccordionProps) {
  if (!monographDetails || !monographDetailsMap?.length) return null;
  return (
    <Column testID="drug-info-accordion" borderTopWidth={1} borderColor="$cardBorderColor">
      {monographDetailsMap.map((section) => (
        <AccordionItem key={section.heading} section={section} monograph={monographDetails} />
      ))}
    </Column>
  );
}
