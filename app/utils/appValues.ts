/*
 * Gathers the fixed lists, limits and English labels of the domain into the one constant
 * AppValues. The machine names stand in plain arrays and objects, and their texts go through
 * messageScope under a scope name, so names and labels meet only through equal keys. A new name
 * therefore needs an entry in both places. The closing "as const" narrows the literals written
 * inside AppValues; the tables declared before it keep their own types, and nothing is frozen at
 * run time.
 */
import { messageScope } from './messages';
import type { Category } from './types';

/**
 * The annotation rejects a word that is no Category, but notices neither a missing nor a repeated
 * one, so a new category has to be added here by hand. "other" is not the last entry: code that
 * wants it at the end has to move it.
 */
const categories: Category[] = [
  'waste',
  'quality',
  'cost',
  'efficiency_or_time',
  'work_environment',
  'employee_engagement',
  'health_and_safety',
  'sustainability',
  'customer_service',
  'revenue_and_sales',
  'new_product',
  'other',
  'security',
  'behavioral_based_safety',
];

/**
 * Keyed by the same strings as the list, which lets categoryText use a category directly as the
 * key: "new_product" finds "New product".
 */
const categoriesMessages = messageScope<Category>('tovima.categories', {
  waste: 'Waste',
  quality: 'Quality',
  cost: 'Cost',
  efficiency_or_time: 'Efficiency / Time ',
  work_environment: 'Work Environment',
  employee_engagement: 'Employee Engagement',
  health_and_safety: 'Health and Safety',
  sustainability: 'Sustainability',
  customer_service: 'Customer Service',
  revenue_and_sales: 'Revenue and Sales',
  new_product: 'New product',
  other: 'Other',
  security: 'Security',
  behavioral_based_safety: 'Behavioral-based Safety',
});

/**
 * The subtypes of each type. Type and subtype joined give the key of the label: "5s" and
 * "set_in_order" make "5s__set_in_order". One underscore would not do as the joint, since the
 * names contain single ones, as in "safety_hazard__safety_preventive_action". The arrays are
 * inferred as plain strings, so the compiler misses a subtype without a label. Mind the near
 * twins: "quality_defect" is a subtype of equipment_abnormality, "quality_defects" a type of its
 * own.
 */
const situationTypes = {
  '5s': ['sort', 'set_in_order', 'scrub', 'standardize', 'sustain'],
  safety_hazard: ['minor', 'normal', 'critical', 'safety_preventive_action'],
  equipment_abnormality: [
    'minor_flaw',
    'unfulfilled_basic_condition',
    'inaccessible_place',
    'contamination_source',
    'quality_defect',
    'unnecessary_equipment',
    'unsafe_place',
  ],
  operations: ['lessons_learned', 'quality_near_miss'],
  quality_defects: [
    'appearance',
    'function',
    'loose',
    'missing',
    'mutilation',
    'noise',
    'wrong_option_seat',
    'wrong_part',
  ],
};

/** By the type, or by type and subtype joined with two underscores, as quick actions store them. */
const situationTypesMessages = messageScope('tovima.situationTypes', {
  '5s': '5s',
  '5s__sort': 'Unnecessary material (Sort)',
  '5s__set_in_order': 'Things out of place (Set in Order)',
  '5s__scrub': 'Unclean Space (Shine)',
  '5s__standardize': 'No Standard available (Standardize)',
  '5s__sustain': 'Broken Standard (Sustain)',
  safety_hazard: 'Safety hazard',
  safety_hazard__minor: 'Low risk (Minor)',
  safety_hazard__normal: 'Medium risk (Normal)',
  safety_hazard__critical: 'High risk (Critical)',
  safety_hazard__safety_preventive_action: 'Safety Preventive Action',
  equipment_abnormality: 'Equipment abnormality',
  equipment_abnormality__minor_flaw: 'Minor flaw',
  equipment_abnormality__unfulfilled_basic_condition: 'Unfulfilled basic condition',
  equipment_abnormality__inaccessible_place: 'Inaccessible place',
  equipment_abnormality__contamination_source: 'Contamination source',
  equipment_abnormality__quality_defect: 'Quality defect',
  equipment_abnormality__unnecessary_equipment: 'Unnecessary equipment',
  equipment_abnormality__unsafe_place: 'Unsafe condition or behavior',
  operations: 'Operations',
  operations__lessons_learned: 'Lessons learned',
  operations__quality_near_miss: 'Quality Near Miss',
  quality_defects: 'Quality Defects',
  quality_defects__appearance: 'Appearance',
  quality_defects__function: 'Function',
  quality_defects__loose: 'Loose',
  quality_defects__missing: 'Missing',
  quality_defects__mutilation: 'Mutilation',
  quality_defects__noise: 'Noise',
  quality_defects__wrong_option_seat: 'Wrong Option Seat',
  quality_defects__wrong_part: 'Wrong Part',
});

/**
 * No separate array lists these types; the keys are the list. The single underscore in "5s_audit"
 * belongs to the name and joins no subtype.
 */
const routineDefinitionTypesMessages = messageScope('tovima.routineDefinitionTypes', {
  '5s_audit': '5s Audit',
  maintenance: 'Maintenance',
  gemba: 'Gemba',
  quality_control: 'Quality Control',
  communication: 'Communication',
});

/**
 * Here too the keys are the only list of the values.
 */
const routineDefinitionFrequenciesMessages = messageScope('tovima.routineDefinitionFrequencies', {
  daily: 'Daily',
  weekly: 'Weekly',
  monthly: 'Monthly',
});

/** The fixed vocabulary of the domain, with the texts that label it. */
export const AppValues = {
  categories,
  categoriesMessages,
  /** Of an organisation without a currency. */
  defaultCurrency: 'USD',
  limits: {
    defaultMaxImages: 5,
    maxImageSizeInMB: 5,
    findingSituationMaxLength: 280,
    findingSolutionMaxLength: 280,
    defaultNotesMaxLength: 5000,
    quickAction: { nameMaxLength: 140 },
    improvementIdea: { nameMaxLength: 140 },
  },
  teskConditions: [
    'inProgress',
    'failed',
    'learned',
    'notImplemented',
    'implemented',
    'pendingValidation',
    'completed',
  ],
  teskPriorityStatus: { low: 'low', medium: 'medium', high: 'high' },
  teskValidationStatus: {
    financialPending: 'financialPending',
    financialValidated: 'financialValidated',
    implementationPending: 'implementationPending',
    implementationValidated: 'implementationValidated',
    financialPendingAndValidated: 'financialPendingAndValidated',
    implementationPendingAndValidated: 'implementationPendingAndValidated',
  },
  /** Which kind of item a finding turns into when somebody addresses it. */
  routines: {
    defaultResolutionFlow: 'QuickAction',
    resolutionFlows: { quickAction: 'QuickAction', improvementIdea: 'ImprovementIdea' },
  },
  routineDefinitionTypesMessages,
  routineDefinitionFrequenciesMessages,
  situationTypes,
  situationTypesMessages,
} as const;
