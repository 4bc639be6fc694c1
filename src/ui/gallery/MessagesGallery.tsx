import { useState } from 'react';

import { AlertBanner } from '@ui/components/AlertBanner';
import { Button } from '@ui/components/Button';
import { DangerAlert } from '@ui/components/DangerAlert';
import { Dialog } from '@ui/components/Dialog';
import { InfoAlert } from '@ui/components/InfoAlert';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { NudgeCard } from '@ui/components/NudgeCard';
import { OneButtonConfirmationPopup } from '@ui/components/OneButtonConfirmationPopup';
import { SuccessAlert } from '@ui/components/SuccessAlert';
import { SuccessBanner } from '@ui/components/SuccessBanner';
import { showToast } from '@ui/components/showToast';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { MailIcon } from '@ui/icons/MailIcon';
import { Column, Row } from '@ui/primitives/Box';

import { GalleryPage, Sample } from './GalleryPage';

const nothing = () => undefined;
const text = 'We couldn’t update your favorite pharmacy. Please try again later.';

type Open = 'dialog' | 'question' | 'popup' | 'busy';

const Modals = ({ open, close }: { open?: Open; close: () => void }) => (
  <>
    <Dialog
      isVisible={open === 'dialog'}
      title="Delete message?"
      description="Your message will be permanently deleted."
      buttons={[
        { label: 'Cancel', onPress: close },
        { label: 'Delete', onPress: close, redTextLabel: true, boldLabel: true },
      ]}
    />
    <Dialog
      isVisible={open === 'question'}
      title="Confirm your password"
      description="For your security, enter your password."
      hasError
      errorMessage="That password isn’t right."
      input={{ placeholder: 'Password', secureTextEntry: true }}
      buttons={['Continue', 'Forgot password', 'Cancel'].map((label) => ({ label, onPress: close }))}
    />
    <OneButtonConfirmationPopup
      isVisible={open === 'popup'}
      title="You’re all set"
      message="From now on you’ll find your documents here."
      buttonTitle="Go to documents"
      onClose={close}
      onButtonPress={close}
    />
    <LoadingOverlayModal isVisible={open === 'busy'} title="Saving changes" />
  </>
);

export const MessagesGallery = () => {
  const [open, setOpen] = useState<Open>();
  return (
    <>
      <GalleryPage>
        <Sample name="Dialog, OneButtonConfirmationPopup, LoadingOverlayModal, showToast">
          <Row gap="$2" flexWrap="wrap">
            {(['dialog', 'question', 'popup', 'busy'] as const).map((name) => (
              <Button
                key={name}
                variant="secondary"
                buttonText={name}
                testID={name}
                onPress={() => setOpen(name)}
              />
            ))}
            {(['error', 'successToast', 'info'] as const).map((type) => (
              <Button
                key={type}
                variant="secondary"
                buttonText={type}
                testID={type}
                onPress={() => showToast({ type, text1: 'Signed out', text2: text })}
              />
            ))}
          </Row>
        </Sample>
        <Sample name="DangerAlert, SuccessAlert, InfoAlert">
          <Column pt={20} gap="$3">
            <DangerAlert text={text} showCloseButton />
            <SuccessAlert title="Saved" text="Your changes are saved." showCloseButton />
            <InfoAlert title="Need help?" text="No results in this area." />
          </Column>
        </Sample>
        <Sample name="AlertBanner">
          <AlertBanner message={text} icon={<AlertTriangleIcon size={18} color="$gray5" />} showCloseButton />
          <AlertBanner message={text} variant="error" />
        </Sample>
        <Sample name="SuccessBanner">
          <SuccessBanner title="Saved" description="Your changes are saved." onPress={nothing} />
        </Sample>
        <Sample name="NudgeCard">
          <NudgeCard
            headline="Go paperless"
            text="Get your documents here instead of by mail."
            icon={<MailIcon />}
            onPress={nothing}
          />
          <NudgeCard
            headline="Reminders"
            text="You have two refills due."
            highlight
            highlightColor="$orange"
          />
          <NudgeCard
            headline="New"
            headlineBg="$secondaryBlue3"
            text="Compare prices near you."
            onPress={nothing}
          />
        </Sample>
      </GalleryPage>
      <Modals open={open} close={() => setOpen(undefined)} />
    </>
  );
};
