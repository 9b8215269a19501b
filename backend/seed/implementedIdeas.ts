/*
 * Holds short implemented ideas as plain data, which the loop at the end of `seedIdeas` turns into
 * full records. The position of an entry decides its number, and with it the id, the age, the
 * photo and whether it belongs to challenge 2. The first entry becomes idea 17, implemented 7 days
 * ago, and the last becomes idea 41, implemented 31 days ago. An entry added at the front
 * therefore shifts all the others by one. The 25 entries fill the numbers up to 41 completely, as
 * idea 42 is written by hand in ideas.ts.
 */
import type { Category } from 'app/utils/types';

/**
 * An entry carries only what differs between these ideas; the loop supplies owner, dates,
 * challenge and photo. It takes `name`, `lang`, `texts` and `saved` out by name and spreads
 * whatever is left over the idea, after its own defaults. A field added here would thus reach the
 * idea under its own name and win: an `owner` would replace account 3. A field meant for the cycle
 * must be taken out in the loop and passed as a stage instead. `texts` needs exactly four strings,
 * as they are read by position, and the second and third are each used twice.
 */
interface ImplementedIdea {
  /**
   * Becomes the name of the idea unchanged. The id comes from the entry's position and not from
   * this text, so an entry can be renamed without breaking a reference to it. It is written in the
   * same language as the texts, which is why a translated name needs translated texts and a
   * matching `lang`.
   */
  name: string;
  /**
   * The language of the name and of all four texts together, such as 'de' for 'Pfand auf
   * Leihwerkzeug'. Left out, it becomes 'en' through the default in the loop, so English entries
   * don't state it. An entry in another language has to, or its idea would be marked as English.
   * The default applies only to a missing or undefined value.
   */
  lang?: string;
  /**
   * The one field here that reaches the idea through the rest spread, without being named in the
   * loop. It must therefore be called exactly what `IdeaRecord` calls it; renaming it here alone
   * would leave the ideas without their categories. It belongs to the idea itself and not to its
   * cycle, unlike the texts and the saving. Each entry has one or two, and the imported type lets
   * the compiler catch a misspelt one.
   */
  categories: Category[];
  /** Problem, idea, result and trial. */
  texts: [string, string, string, string];
  /** Euros a month. */
  saved?: number;
}

/** What Carla has written down over the months on her way through the halls; the newest first. */
export const IMPLEMENTED_IDEAS: ImplementedIdea[] = [
  {
    name: 'Floor marking for the pallets at gate 2',
    categories: ['health_and_safety'],
    texts: [
      'Pallets stand in front of the emergency exit.',
      'Yellow lines show where they may stand.',
      'The exit has been free for a month.',
      'Tape first, paint a week later.',
    ],
  },
  {
    name: 'Lamp above the first-aid box',
    categories: ['health_and_safety'],
    texts: [
      'At night nobody finds the box.',
      'A green lamp above it.',
      'It can be seen from everywhere in the hall.',
      'The night shift tried three places.',
    ],
  },
  {
    name: 'Pfand auf Leihwerkzeug',
    lang: 'de',
    categories: ['cost', 'behavioral_based_safety'],
    texts: [
      'Geliehenes Werkzeug kommt nicht zurück.',
      'Wer leiht, hängt seinen Namen an den Haken.',
      'Seit März fehlt nichts mehr.',
      'Zwei Wochen mit Wäscheklammern.',
    ],
    saved: 210,
  },
  {
    name: 'Shelf labels that can be read from the forklift',
    categories: ['efficiency_or_time'],
    texts: [
      'Drivers get off to read the labels.',
      'Letters of 20 centimetres.',
      'Twelve trips more in a shift.',
      'One shelf for a week.',
    ],
    saved: 460,
  },
  {
    name: 'Filter change by the pressure, not by the calendar',
    categories: ['cost', 'sustainability'],
    texts: [
      'We throw away filters that are still good.',
      'Change them when the gauge turns red.',
      'A third fewer filters.',
      'Two machines for a quarter.',
    ],
    saved: 380,
  },
  {
    name: 'Moins de carton autour des engrenages',
    lang: 'fr',
    categories: ['waste', 'sustainability'],
    texts: [
      'Chaque engrenage arrive dans deux cartons.',
      'Des caisses qui retournent chez le fournisseur.',
      'Une benne de moins par semaine.',
      'Un mois avec cinquante caisses.',
    ],
    saved: 540,
  },
  {
    name: 'Pallet scale at goods-in',
    categories: ['quality'],
    texts: [
      'We count screws by hand.',
      'Weigh the pallet and let the scale count.',
      'Ten minutes less for each delivery.',
      'A borrowed scale.',
    ],
    saved: 290,
  },
  {
    name: 'Stools for standing work',
    categories: ['work_environment'],
    texts: [
      'Backs hurt after four hours.',
      'Stools to lean on.',
      'Nobody wants to give theirs back.',
      'Three kinds, one week each.',
    ],
  },
  {
    name: 'Taladros con un solo cargador',
    lang: 'es',
    categories: ['cost'],
    texts: [
      'Hay siete cargadores distintos.',
      'Comprar solo una marca.',
      'Siempre hay una batería llena.',
      'Un turno probó la nueva marca.',
    ],
    saved: 130,
  },
  {
    name: 'Drip trays under all oil barrels',
    categories: ['health_and_safety', 'sustainability'],
    texts: [
      'Oil runs under the shelf.',
      'Trays with a drain.',
      'A dry floor.',
      'Old baking trays from the canteen.',
    ],
  },
  {
    name: 'Five minutes at the board before each shift',
    categories: ['employee_engagement'],
    texts: [
      'The late shift starts without knowing what broke.',
      'Both shifts meet at the board.',
      'No fault is searched for twice.',
      'Line 1 did it for a month.',
    ],
  },
  {
    name: 'Luce spenta nel magazzino vuoto',
    lang: 'it',
    categories: ['sustainability', 'cost'],
    texts: [
      'La luce resta accesa tutta la notte.',
      'Un sensore a ogni porta.',
      'Metà della corrente.',
      'Un sensore per due settimane.',
    ],
    saved: 175,
  },
  {
    name: 'Spare fuses where they are needed',
    categories: ['efficiency_or_time'],
    texts: [
      'The store room is closed at night.',
      'Two fuses of each kind in every cabinet.',
      'Machines stand still for minutes, not hours.',
      'The oldest press got the first ones.',
    ],
    saved: 620,
  },
  {
    name: 'Colour of the month for checked lifting straps',
    categories: ['health_and_safety', 'security'],
    texts: [
      'Nobody sees whether a strap was checked.',
      'A dot in the colour of the month.',
      'Old straps are found at once.',
      'We painted forty dots.',
    ],
  },
  {
    name: 'Gearbox covers washed in one go',
    categories: ['efficiency_or_time'],
    texts: [
      'Covers are washed one by one.',
      'A rack for twenty of them.',
      'Washed in a third of the time.',
      'Welded from an old shelf.',
    ],
    saved: 330,
  },
  {
    name: 'Vardiya değişiminde anahtar panosu',
    lang: 'tr',
    categories: ['security'],
    texts: [
      'Anahtarlar cepte eve gidiyor.',
      'Kapının yanında bir anahtar panosu.',
      'Kimse anahtar aramıyor.',
      'Bir hafta boyunca denedik.',
    ],
  },
  {
    name: 'Rounded corners on the packing tables',
    categories: ['health_and_safety'],
    texts: [
      'Bruised hips in every team.',
      'Saw off the corners.',
      'No more bruises.',
      'Table 4 went first.',
    ],
  },
  {
    name: 'Water fountain beside the ovens',
    categories: ['work_environment', 'health_and_safety'],
    texts: [
      'The next tap is two halls away.',
      'A fountain with cold water.',
      'People drink before they get a headache.',
      'Two crates of water a day for a week.',
    ],
  },
  {
    name: 'Farbe nach Verbrauch bestellen',
    lang: 'de',
    categories: ['cost', 'waste'],
    texts: [
      'Im Lager trocknet Farbe für 3000 € ein.',
      'Erst bestellen, wenn die vorletzte Dose offen ist.',
      'Das Regal ist halb leer, und nichts fehlt.',
      'Mit Rot und Weiß angefangen.',
    ],
    saved: 950,
  },
  {
    name: 'Cable drums that unroll by themselves',
    categories: ['efficiency_or_time'],
    texts: [
      'Two people are needed to unroll a cable.',
      'A stand with a bearing.',
      'One is enough.',
      'Made from a bicycle fork.',
    ],
    saved: 240,
  },
  {
    name: 'Tool list on the back of each cabinet door',
    categories: ['quality'],
    texts: [
      'Nobody knows what belongs inside.',
      'A list with pictures on the door.',
      'Full cabinets on Monday morning.',
      'Four cabinets for a month.',
    ],
  },
  {
    name: 'Menos papel nos pedidos de férias',
    lang: 'pt',
    categories: ['waste', 'employee_engagement'],
    texts: [
      'Cada pedido passa por quatro mesas.',
      'Um formulário no telemóvel.',
      'A resposta chega no mesmo dia.',
      'A equipa da pintura começou.',
    ],
  },
  {
    name: 'Quiet air nozzles',
    categories: ['health_and_safety'],
    texts: [
      'Blowing off chips is louder than the saw.',
      'Nozzles with many small holes.',
      '12 decibels less, and less air used.',
      'A set of three was lent to us.',
    ],
    saved: 85,
  },
  {
    name: 'Photo of a good weld at every welding place',
    categories: ['quality'],
    texts: [
      'Everybody has another idea of a good weld.',
      'A photo of a good one and a bad one.',
      'Half as many come back.',
      'Ahmed took the photos.',
    ],
    saved: 410,
  },
  {
    name: 'Door of the cold store closes by itself',
    categories: ['sustainability', 'cost'],
    texts: [
      'The door stands open at noon.',
      'A weight on a rope.',
      'The compressor rests.',
      'A bucket of sand did it at first.',
    ],
    saved: 260,
  },
];
