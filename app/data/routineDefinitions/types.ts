import type { Id, Time, Category } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { RoutineChecklist } from 'app/data/checklists/types';
import type { Country } from 'app/data/countries/types';
import type { Ref, Stored } from 'app/data/framework';
import type { Site } from 'app/data/sites/types';

export interface RoutineDefinition {
  id: Id;
  name: string;
  description: string;
  isActive: boolean;
  isDeleted: boolean;
  type?: '5s_audit' | 'maintenance' | 'gemba' | 'quality_control' | 'communication';
  frequency?: 'daily' | 'weekly' | 'monthly';
  categories: Category[];
  presetTags: Id[]; // presetTags: site attributes proposed at the start
  assignees?: Ref<Account>[];
  createdBy: Ref<Account>;
  organization: Id;
  businessUnit: Ref<BusinessUnit>;
  country: Ref<Country>;
  site: Ref<Site>;
  checklist: Ref<RoutineChecklist> | null;
  createdAt: Time;
}

/** As screens show it. Legacy routines have none: a name and a description stand for it. */
export type ShownRoutineDefinition = Pick<RoutineDefinition, 'name' | 'description'> &
  Partial<Omit<Stored<RoutineDefinition>, 'id'>> & { id: Id | null };
