import type { TeskValidation } from 'app/state/appState/types';

type Fields = Record<string, unknown>;

/**
 * The fields that a judgement sets, by their paths. Ideas keep them flat, quick actions and feed
 * entries nested.
 */
export type JudgedFields = Record<'flat' | 'nested', Fields>;

/** Who judged and when; nobody when a judgement is withdrawn. */
export interface Signature {
  person: object | null;
  at: string | null;
}

const FLAGS = {
  implementation: 'hasImplementationValidation',
  financial: 'hasFinancialValidation',
} as const;

export const validation = (
  { validationType: type, isValidated }: TeskValidation,
  { person, at }: Signature,
): JudgedFields => ({
  flat: {
    [`validations__${type}__isValidated`]: isValidated,
    [`validations__${type}__validatedAt`]: at,
    [`validations__${type}__validatedBy`]: person,
  },
  nested: {
    [FLAGS[type]]: isValidated,
    [`validations.${type}.type`]: type,
    [`validations.${type}.isValidated`]: isValidated,
    [`validations.${type}.validatedAt`]: at,
    [`validations.${type}.auditor`]: person,
  },
});

export const highlight = (isHighlighted: boolean, { person, at }: Signature): JudgedFields => ({
  flat: {
    highlight__isHighlighted: isHighlighted,
    highlight__highlightedAt: at,
    highlight__highlightedBy: person,
  },
  nested: { isHighlighted, highlight: { highlightedAt: at, highlightedBy: person } },
});
