// In place of a list's own measures, which find no room in tests: rows that take some, so that a list
// asks for more near its end only. Use it so:
//   jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
//     jest.requireActual('../../../tests/support/listMeasures'));
const size = (height: number) => () => ({ x: 0, y: 0, width: 400, height });

module.exports = {
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: size(800),
  measureFirstChildLayout: size(800),
  measureItemLayout: size(200),
};
