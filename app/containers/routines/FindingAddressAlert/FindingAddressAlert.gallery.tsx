import { FindingAddressAlert } from './FindingAddressAlert';

export const gallery = {
  'Into a quick action': <FindingAddressAlert teskType="quickAction" />,
  'Into an idea': <FindingAddressAlert teskType="improvementIdea" />,
};
