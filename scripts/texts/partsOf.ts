import { TYPE, type MessageFormatElement } from '@formatjs/icu-messageformat-parser';

import { parseMessage } from '../babel/messages';

/** What a text is made of, so that it can be compared with its translation. */
export interface Parts {
  /** The names of the values that it shows or chooses by. */
  values: Set<string>;
  /** Each select with its options, as in "isMonthly: false, true". */
  selects: Set<string>;
  plurals: { value: string; options: string[]; hidesOne: boolean }[];
  words: string;
  /** The words inside the options of its plurals and selects. */
  optionWords: string;
}

export function partsOf(text: string): Parts {
  const parts: Parts = {
    values: new Set(),
    selects: new Set(),
    plurals: [],
    words: '',
    optionWords: '',
  };

  const read = (elements: MessageFormatElement[], place: 'words' | 'optionWords') => {
    for (const element of elements) {
      if (element.type === TYPE.literal) parts[place] += element.value;
      if (element.type === TYPE.pound) parts[place] += '#';
      if ('value' in element && element.type !== TYPE.literal) parts.values.add(element.value);
      if (element.type !== TYPE.select && element.type !== TYPE.plural) continue;

      const { value, options } = element;
      const keys = Object.keys(options).sort();
      if (element.type === TYPE.select) parts.selects.add(`${value}: ${keys.join(', ')}`);
      else {
        const hidesOne = !!options.one?.value.every(({ type }) => type !== TYPE.pound);
        parts.plurals.push({ value, options: keys, hidesOne });
      }
      for (const option of Object.values(options)) read(option.value, 'optionWords');
    }
  };
  read(parseMessage(text), 'words');
  return parts;
}
