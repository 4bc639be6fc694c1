import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ViewProps } from 'react-native';

import { isSameId } from '@core/api/normalize';
import { useAppSelector } from '@core/store/hooks';
import { userMIDSelector } from '@core/store/userSelectors';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { MemberPicker } from '@ui/components/MemberPicker';
import { Column } from '@ui/primitives/Box';

import { IdCardCarousel } from '../components/IdCardCarousel';
import { IdCardDetails } from '../components/IdCardDetails';
import { IdCardShare } from '../components/IdCardShare';
import { useIdCardShare } from '../useIdCardShare';
import { useIdCards } from '../useIdCards';
import { useShareAlerts } from '../useShareAlerts';

/** Unmounting the carousel would lose its position. */
const hiddenButMounted: Pick<ViewProps, 'aria-hidden' | 'style'> = {
  'aria-hidden': true,
  style: { position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
};

export function IdCards() {
  const { t } = useTranslation();
  const { isLoading, hasError, cards, tabs, members, activeMid, picked, reload, retry, loadMember } =
    useIdCards();
  const ownMid = useAppSelector(userMIDSelector);
  // A selection only holds for the list it was made in, so every load starts at the first face.
  const [selection, setSelection] = useState({ cards, index: 0 });
  const selectedIndex = selection.cards === cards ? selection.index : 0;
  const card = isLoading ? undefined : cards.at(selectedIndex);
  // After a failed request for the member's own cards, no response says whose they are.
  const shownMid = activeMid ?? ownMid;
  const memberIndex = members.findIndex(({ mid }) => isSameId(mid, shownMid));

  const share = useIdCardShare(cards, card);
  useShareAlerts(share);
  const shareOptions = card && activeMid ? share.idCardShareOptions().options : [];

  const cardsOrNotice = () => {
    if (!hasError && !card) {
      const name = picked?.name;
      return (
        <ErrorScreen
          heading={
            name ? t('screens.idCards.emptyTitleForMember', { name }) : t('screens.idCards.emptyTitle')
          }
          text={name ? t('screens.idCards.emptyDescriptionForMember') : t('screens.idCards.emptyDescription')}
          testID="id-card-empty"
        />
      );
    }
    if (!card || !activeMid) {
      return (
        <ErrorScreen
          heading={t('screens.idCards.errorTitle')}
          text={t('screens.idCards.errorDescription')}
          testID="id-card-error"
          onRetry={retry}
        />
      );
    }
    return (
      <>
        <IdCardCarousel
          cards={cards}
          tabs={tabs}
          selectedIndex={selectedIndex}
          onSelect={(index) => setSelection({ cards, index })}
        />
        <IdCardDetails card={card} member={members[memberIndex]} />
      </>
    );
  };

  return (
    <BaseScreen
      screenTitle={
        card?.shouldRenderTempCard
          ? t('screens.idCards.tempIdCardTitle')
          : t('screens.idCards.digitalIdCardTitle')
      }
      headerMenu={
        !isLoading && shareOptions.length < 2 ? undefined : (
          <IdCardShare options={shareOptions} onIconPress={share.handleShareIconPress} />
        )
      }
      onRefresh={reload}
    >
      {isLoading && <LoadingScreen testID="id-card-loading" />}
      {share.walletLoading && <LoadingScreen testID="wallet-loading" />}
      {!isLoading && (
        <Column flexGrow={1} {...(share.walletLoading && hiddenButMounted)}>
          {members.length > 1 && (
            <MemberPicker
              members={members.map(({ mid, name = '', dateOfBirth }) => ({
                id: mid,
                name,
                dob: dateOfBirth,
              }))}
              memberIndex={Math.max(0, memberIndex)}
              onChange={loadMember}
            />
          )}
          {cardsOrNotice()}
        </Column>
      )}
    </BaseScreen>
  );
}
