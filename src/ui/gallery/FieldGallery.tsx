import { useState } from 'react';

import { FormFieldInput } from '@ui/components/FormFieldInput';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';
import { FormFieldTextArea } from '@ui/components/FormFieldTextArea';
import { TextInput } from '@ui/components/TextInput';
import { AlertCircleIcon } from '@ui/icons/AlertCircleIcon';
import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';

import { GalleryPage, Sample } from './GalleryPage';

const distances = ['5', '10', '25', '50', '100'].map((value) => ({ label: `${value} miles`, value }));

export const FieldGallery = () => {
  const [text, setText] = useState('');
  const [note, setNote] = useState('');
  const [distance, setDistance] = useState('');
  return (
    <GalleryPage>
      <Sample name="FormFieldInput">
        <FormFieldInput labelText="Phone" placeholder="000-000-0000" value={text} onChangeText={setText} />
        <FormFieldInput
          labelText="Phone with an error"
          value={text}
          onChangeText={setText}
          errorMessage={text.length > 2 ? '' : 'Enter a phone number with ten digits.'}
          errorLabelColor="$colorError"
          rightIcon={<AlertCircleIcon color="$colorError" />}
        />
        <FormFieldInput labelText="Plan" value="Silver 2000" disabled disabledColor="$textGrayColor" />
      </Sample>
      <Sample name="FormFieldTextArea">
        <FormFieldTextArea labelText="Message" minHeight={120} value={note} onChangeText={setNote} />
        <FormFieldTextArea labelText="Subject" errorMessage="Enter a subject." />
        <FormFieldTextArea labelText="Closed" value="Nothing to write" disabled />
      </Sample>
      <Sample name="FormFieldSelect">
        <FormFieldSelect
          labelText="Distance"
          placeholder="Choose a distance"
          items={distances}
          value={distance}
          onValueChange={setDistance}
        />
      </Sample>
      <Sample name="TextInput">
        <TextInput label="Password" inputRequired secured value={text} onChange={setText} hasError />
        <TextInput
          placeholderText="Search"
          value={text}
          onChange={setText}
          rightIcon={<CloseCircleIcon color="$searchTextIconColor" />}
        />
      </Sample>
      <Sample name="FormFieldSelect at the end of the screen">
        <FormFieldSelect labelText="Radius" items={distances} value="25" onValueChange={setDistance} />
      </Sample>
    </GalleryPage>
  );
};
