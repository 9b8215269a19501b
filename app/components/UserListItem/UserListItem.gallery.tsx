import { UserListItem } from './UserListItem';

const coach = (currentLoad: number) => (
  <UserListItem
    isCoach
    name="Akiko Yamada"
    position="工場長"
    loadBalance={{ enabled: true, currentLoad, maxLoad: 3 }}
    coachLoadBalanceText={`Coaching ${currentLoad} of 3`}
  />
);

export const gallery = {
  Default: <UserListItem name="Anna Schmidt" position="Maintenance" />,
  'Selected, without a name': <UserListItem selected email="anna@example.com" />,
  Inactive: <UserListItem inactive name="Ben Okafor" position="Assembly" />,
  'Coach with room, full coach': (
    <>
      {coach(2)}
      {coach(3)}
    </>
  ),
  'Long names': (
    <UserListItem
      selected
      name="Maximiliane Freifrau von Hohenlohe-Schillingsfürst-Waldenburg"
      position="Arbeitsplatzsicherheitsüberprüfungsverantwortliche"
    />
  ),
};
