export type Id = string; // a bare id

export type Time = string; // ISO 8601 in UTC with milliseconds: "2024-03-05T09:30:00.000Z"

export type Ms = number | string; // milliseconds, a number or its digits; kept as sent

export type Amount = number | string; // money; editors send digits as text; kept as sent

export type Category =
  | 'waste'
  | 'quality'
  | 'cost'
  | 'efficiency_or_time'
  | 'work_environment'
  | 'employee_engagement'
  | 'health_and_safety'
  | 'sustainability'
  | 'customer_service'
  | 'revenue_and_sales'
  | 'new_product'
  | 'other'
  | 'security'
  | 'behavioral_based_safety';
