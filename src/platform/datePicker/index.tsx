import { useState } from 'react';
import type { DayInputProps, DayPickerProps } from './types';

/** "sheet" is a view that somebody has to frame, "dialog" brings its own frame, "input" needs no picker at all. */
export const pickerKind: 'sheet' | 'dialog' | 'input' = 'input';

export const DayPicker = (_props: DayPickerProps) => null;

const over = { position: 'absolute', inset: 0 } as const;

/** The browser's own date input lies unseen over the field: its calendar opens there, and days can be typed. */
export function DayInput({ day, earliest, latest, label, disabled, onPick }: DayInputProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <>
      {isFocused && <div style={{ ...over, outline: '2px auto', pointerEvents: 'none' }} />}
      <input
        type="date"
        aria-label={label}
        value={day}
        min={earliest}
        max={latest}
        disabled={disabled}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onClick={(event) => event.currentTarget.showPicker?.()}
        onChange={(event) => {
          // While a day is typed, parts of it are missing.
          if (event.target.value && event.target.validity.valid) onPick(event.target.value);
        }}
        style={{ ...over, width: '100%', height: '100%', opacity: 0, cursor: 'pointer' }}
      />
    </>
  );
}
