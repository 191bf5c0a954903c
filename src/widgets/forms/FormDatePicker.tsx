import { DatePicker } from '@platform/date-picker';
import { formatDay } from '@src/common/formatters';
import { formatISO } from 'date-fns/formatISO';
import { useState } from 'react';
import { FieldFrame, type FieldFrameProps, fieldText } from './FieldFrame';

interface FormDatePickerProps extends FieldFrameProps {
  /** A day such as "2027-01-31". */
  selectedValue: string;
  formFieldName: string;
  setFormikField: (name: string, day: string) => unknown;
}

/** A field for a day that is still to come, or today. */
export function FormDatePicker({
  selectedValue,
  formFieldName,
  setFormikField,
  ...frame
}: FormDatePickerProps) {
  const [isActive, setActive] = useState(false);
  return (
    <FieldFrame {...frame} isActive={isActive}>
      {(description) => (
        <DatePicker
          {...description}
          day={selectedValue}
          firstDay={formatISO(new Date(), { representation: 'date' })}
          onChange={(day) => setFormikField(formFieldName, day)}
          onActiveChange={setActive}
          text={formatDay(selectedValue)}
          style={fieldText}
        />
      )}
    </FieldFrame>
  );
}
