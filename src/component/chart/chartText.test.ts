import { chartText } from './chartText';

test('the text of a chart lists the values of each series, whatever their form', () => {
  expect(
    chartText(
      '成交',
      {
        xAxis: { data: ['吴中', '姑苏'] },
        series: [
          { type: 'bar', name: '套数', data: [3, null] as number[] },
          { type: 'line', name: '占比', data: [{ value: 60 }, { value: 40 }] },
        ],
      },
      { 占比: '%' },
    ),
  ).toBe('成交。套数：吴中 3，姑苏 0。占比：吴中 60%，姑苏 40%');
  expect(chartText('渠道', { series: { type: 'pie', data: [{ name: '内渠', value: 7 }] } })).toBe(
    '渠道。内渠 7',
  );
});
