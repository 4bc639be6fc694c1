import { useState } from 'react';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { Dialog } from '@ui/components/Dialog';
import { FormFieldCalendar } from '@ui/components/FormFieldCalendar';
import { FormFieldInput } from '@ui/components/FormFieldInput';
import { MemberPicker } from '@ui/components/MemberPicker';
import { showToast } from '@ui/components/showToast';
import { Column } from '@ui/primitives/Box';

const members = [
  { id: 'ana', name: 'Ana Rivera', dob: '1984-02-03' },
  { id: 'leo', name: 'Leo Rivera', dob: '2015-10-21' },
];

const nameOf = (wanted: string) => members.find(({ id }) => id === wanted)?.name;

/** A complete form built from unmodified UI kit components. */
export const FormGallery = () => {
  const [member, setMember] = useState(members[0].id);
  const [doctor, setDoctor] = useState('');
  const [date, setDate] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);

  const check = () => {
    setIsChecked(true);
    setIsConfirming(doctor !== '' && date !== '');
  };
  const save = () => {
    setIsConfirming(false);
    showToast({
      type: 'successToast',
      text1: 'Doctor changed',
      text2: `${doctor} looks after ${nameOf(member)}.`,
    });
  };

  return (
    <BaseScreen screenTitle="Change doctor">
      <MemberPicker members={members} onChange={setMember} />
      <Column p="$3" gap="$3">
        <FormFieldInput
          labelText="New doctor"
          value={doctor}
          onChangeText={setDoctor}
          errorMessage={isChecked && doctor === '' ? 'Enter the name of a doctor.' : undefined}
        />
        <FormFieldCalendar
          labelText="From"
          placeholder="Choose a date"
          date={date}
          setDate={setDate}
          fromDate="2030-05-10"
          toDate="2030-06-20"
          errorMessage={isChecked && date === '' ? 'Choose the first day.' : undefined}
        />
        <Button buttonText="Save" onPress={check} />
      </Column>
      <Dialog
        isVisible={isConfirming}
        title="Change doctor?"
        description={`${nameOf(member)} can no longer see the present doctor.`}
        buttons={[
          { label: 'Cancel', onPress: () => setIsConfirming(false) },
          { label: 'Change', onPress: save, boldLabel: true },
        ]}
      />
    </BaseScreen>
  );
};
