import { IntlService } from './intlService';
import { messageCatalog, messageScope } from './messages';
import { sharedMessages } from './sharedMessages';

const messages = messageScope('tovima.test', {
  plain: "Today's # <b>",
  quoted: "Remove the '{invalidCharacter}' character to continue",
  comparison: 'a < b > c # <b>{x}</b>',
  stage: '{context, select, pdca{Plan} mendu{Relate}}',
  load: 'Coaching {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  joined: 'One ' + `{x}`,
  renamed: { id: 'other.id', text: "It's {x}" },
  lines: `
    { count, plural,
      one {one thing}
      other {# things}
    }`,
});

const { weeks, hours, minutes } = sharedMessages.timeUnits;

describe('message texts', () => {
  beforeEach(() => IntlService.init({ locale: 'en' }));

  it.each([
    [messages.plain, undefined, "Today's # <b>"],
    [messages.quoted, { invalidCharacter: '<' }, "Remove the '<' character to continue"],
    [messages.comparison, { x: 1 }, 'a < b > c # <b>1</b>'],
    [messages.stage, { context: 'mendu' }, 'Relate'],
    [messages.stage, { context: 'unheard of' }, ''],
    [messages.load, { currentLoad: 2, maxLoad: 0 }, 'Coaching 2 tesks'],
    [messages.load, { currentLoad: 2, maxLoad: 1 }, 'Coaching 2 of 1 tesk'],
    [messages.joined, { x: 'text' }, 'One text'],
    [messages.renamed, { x: 'here' }, "It's here"],
    [messages.lines, { count: 2000 }, '\n    2,000 things'],
    [weeks, { value: null, isMonthly: false }, 'weeks'],
    [weeks, { value: null, isMonthly: true }, 'weeks/month'],
    [hours, { value: '1', isMonthly: false }, '1 hour'],
    [hours, { value: '3', isMonthly: true }, '3 hours/month'],
    [minutes, { value: 0, isMonthly: false }, '0 minutes'],
  ])('%# formats as it is written', (message, values, text) => {
    expect(IntlService.getIntl().formatMessage(message, values)).toBe(text);
  });

  it('takes the id that a text names in place of its key', () => {
    expect(messages.renamed.id).toBe('tovima.test.other.id');
    expect(messages.quoted.id).toBe('tovima.test.quoted');
  });

  it('shows the English text for what a language lacks or leaves empty', () => {
    IntlService.init({
      locale: 'de',
      messages: messageCatalog({
        'tovima.test.joined': '',
        'tovima.test.other.id': 'So {x}',
        'tovima.test.plain': 'Heute',
      }),
    });
    const shown = [messages.joined, messages.renamed, messages.quoted, messages.plain];
    const texts = shown.map((message) =>
      IntlService.getIntl().formatMessage(message, { x: 'A', invalidCharacter: 'B' }),
    );
    expect(texts).toEqual(['One A', 'So A', "Remove the 'B' character to continue", 'Heute']);
  });

  it('shows the English text for one that lacks a value, with a gap where that is missing', () => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { load, joined } = messages;
    IntlService.init({
      locale: 'de',
      messages: messageCatalog({ 'tovima.test.joined': 'Ein {y}', 'tovima.test.load': '{x}' }),
    });
    const { formatMessage } = IntlService.getIntl();
    expect(formatMessage(joined, { x: 'A' })).toBe('One A');
    expect(formatMessage(joined)).toBe('One ');
    expect(formatMessage(load, { maxLoad: 0 })).toBe('Coaching  tesks');
  });

  it('counts in English where it shows the English text', () => {
    IntlService.init({ locale: 'ru' }); // which says "1" and "21" in the same way
    const shown = IntlService.getIntl().formatMessage(hours, { value: '21', isMonthly: false });
    expect(shown).toBe('21 hours');
  });
});
