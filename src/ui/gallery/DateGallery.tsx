import { useState } from 'react';

import { Button } from '@ui/components/Button';
import { CalendarPicker } from '@ui/components/CalendarPicker';
import { FormFieldCalendar } from '@ui/components/FormFieldCalendar';
import { DateRangeDialog } from '@ui/components/calendar/DateRangeDialog';

import { GalleryPage, Sample } from './GalleryPage';

export const DateGallery = () => {
  const [date, setDate] = useState('');
  const [day, setDay] = useState('2024-05-16 00:00');
  const [isRangeOpen, setIsRangeOpen] = useState(false);
  const closeRange = () => setIsRangeOpen(false);
  return (
    <GalleryPage>
      <Sample name="FormFieldCalendar">
        <FormFieldCalendar
          labelText="Effective date"
          placeholder="Choose a date"
          date={date}
          setDate={setDate}
          fromDate="2024-05-10"
          toDate="2024-06-20"
        />
        <FormFieldCalendar
          disabled
          labelText="A fixed date"
          date="2024-05-10 00:00"
          setDate={setDate}
          fromDate="2024-05-10"
          toDate="2024-06-20"
        />
      </Sample>
      <Sample name="CalendarPicker">
        <CalendarPicker value={day} setValue={setDay} minimumDate={new Date(2024, 4, 6)} />
      </Sample>
      <Sample name="DateRangeDialog (Android)">
        <Button variant="secondary" buttonText="Choose a range" onPress={() => setIsRangeOpen(true)} />
        {isRangeOpen && (
          <DateRangeDialog
            first={new Date(2023, 5, 10)}
            last={new Date(2024, 4, 20)}
            onChoose={closeRange}
            onClose={closeRange}
          />
        )}
      </Sample>
    </GalleryPage>
  );
};
