/*
 * Shows the form cells and pickers one group at a time, with values that cover empty, preset,
 * read-only and overlong content. Each group keeps its values in local state and passes them back
 * to its cells, so a cell shows a change once the setter has run. The wheel pickers and toasts
 * differ from the cells: they are opened by function calls from an event handler and are not part
 * of the rendered tree here. Nothing is submitted or stored.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { UNSAVED_QUESTION, useLeaveGuard } from '@/component/LeaveGuard';
import { Button } from '@/component/zvComponent/Button';
import { ChecksCell } from '@/component/zvComponent/forms/ChecksCell';
import { ChooseCell } from '@/component/zvComponent/forms/ChooseCell';
import { DateCell, DateTimeCell } from '@/component/zvComponent/forms/DateCell';
import { FormInputCell } from '@/component/zvComponent/forms/FormInputCell';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { PickerCell } from '@/component/zvComponent/forms/PickerCell';
import { RangeInputCell } from '@/component/zvComponent/forms/RangeInputCell';
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { StarRatingCell } from '@/component/zvComponent/forms/StarRatingCell';
import { SwitchCell } from '@/component/zvComponent/forms/SwitchCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import {
  EndPickerShow,
  PickerShow,
  StartPickerShow,
  TypePickerShow,
} from '@/component/zvComponent/pickers/WheelPicker';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { dateLists, SELECTLIST, WHEELLIST } from '@/utils/selectLists';
import { Example } from './Example';

export default function Forms() {
  return (
    <FormScroll>
      <Inputs />
      <Pickers />
      <WheelPickers />
      <Dates />
      <Choices />
      <Remarks />
      <Leaving />
    </FormScroll>
  );
}

/**
 * The values stay strings, including the numeric ones, so an empty field is an empty string and
 * not zero. Hiding the password changes isSecret, the icon and its label together from one flag;
 * the text itself is untouched.
 */
function Inputs() {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('Pass1234');
  const [isHidden, setHidden] = useState(true);
  const [area, setArea] = useState('');
  // The range is a pair in the order lowest, highest. RangeInputCell reports both ends as two
  // arguments, which are packed into a new pair here.
  const [budget, setBudget] = useState<[string, string]>(['', '']);
  // The return value tells the cell whether the code was sent: true for an accepted phone number,
  // and undefined, which is falsy, after the toast. No message is sent in either case. It reads
  // the phone state of the current render, so it checks what the first cell shows.
  const sendCode = () => {
    if (RegularUtil.checkout_mobliePhone(phone)) return true;
    Toast.show('请输入正确的手机号！');
  };
  return (
    <Example title="InputCell, RangeInputCell">
      <InputCell
        title="手机号"
        isRequired
        placeholder="请输入手机号码"
        reads="phone"
        maxLength={11}
        value={phone}
        onChange={setPhone}
      />
      <InputCell
        title="验证码"
        isRequired
        placeholder="请输入验证码"
        keyboardType="numeric"
        maxLength={6}
        value={code}
        onChange={setCode}
        sendCode={sendCode}
      />
      <InputCell
        title="新密码"
        isRequired
        value={password}
        onChange={setPassword}
        isSecret={isHidden}
        icon={isHidden ? AppImages.loginEyeCloseGrayImage : AppImages.loginEyeOpenGrayImage}
        iconLabel={isHidden ? '显示密码' : '隐藏密码'}
        onIconPress={() => setHidden(!isHidden)}
      />
      <InputCell
        title="面积"
        placeholder="只收数字"
        pattern={/^\d+$/}
        keyboardType="numeric"
        unit="m²"
        value={area}
        onChange={setArea}
      />
      <RangeInputCell
        title="总预算"
        unit="万元"
        placeholders={['最低价格', '最高价格']}
        value={budget}
        onChange={(from, to) => setBudget([from, to])}
      />
      <InputCell title="统一社会信用代码证" isReadOnly value="91320594MA1XXXXX0A苏州湾太湖新城一号院" />
    </Example>
  );
}

/**
 * The values are unrelated to the positions, so a mix-up between index and value would show:
 * 园区星湖公馆 is 8 although it is at index 1. The first text is long enough to test how a cell copes
 * with lack of room.
 */
const estates = [
  { value: 7, text: '苏州湾太湖新城一号院景观叠墅三期样板示范区' },
  { value: 8, text: '园区星湖公馆' },
  { value: 9, text: '独墅湖科教创新区人才公寓北区' },
];

/**
 * The state types follow the cells: a SelectCell holds one option value, undefined until something
 * is chosen, while a PickerCell holds an array of strings. The 商圈 cell has no options and a
 * handler that does nothing, so it demonstrates emptyText. format joins the picked room ends with
 * a dash for display; the stored array stays as it is.
 */
function Pickers() {
  const [estate, setEstate] = useState<number>();
  const [payment, setPayment] = useState<string>();
  const [marriage, setMarriage] = useState<string[]>([]);
  const [rooms, setRooms] = useState<string[]>([]);
  return (
    <Example title="SelectCell, PickerCell, ValueCell">
      <SelectCell
        title="意向楼盘"
        isRequired
        options={estates}
        value={estate}
        onChange={setEstate}
        hint="只能选择已经上架的楼盘；楼盘下架以后，这里的选择会在下次保存时失效"
      />
      <SelectCell
        title="付款方式"
        isTwoLine
        options={SELECTLIST.paymentMode}
        value={payment}
        onChange={setPayment}
      />
      <SelectCell
        title="商圈"
        options={[]}
        emptyText="请先选择运营城市"
        value=""
        onChange={() => undefined}
      />
      <PickerCell title="婚姻状况" wheels={WHEELLIST.marriageInfo} value={marriage} onChange={setMarriage} />
      <PickerCell
        title="居室"
        wheels={WHEELLIST.rooms}
        value={rooms}
        onChange={setRooms}
        format={(ends) => ends.join(' — ')}
      />
      <ValueCell title="所属门店" value="" placeholder="请绑定" onPress={() => Toast.show('门店列表')} />
      <ValueCell title="公司名称" value="苏州工业园区独墅湖科教创新区房产经纪有限公司第一分公司" />
    </Example>
  );
}

const facings = ['南', '东南', '西南', '东', '西', '北'];

/**
 * Both cells read and write the same facing, so a pick through one picker also appears in the
 * other cell. The current facing is passed as a one-element array, the same shape in which pick
 * receives its result.
 */
function WheelPickers() {
  const [facing, setFacing] = useState('南');
  // Takes the first picked entry and ignores the type. An empty result falls back to an empty
  // string, so the state never becomes undefined; ['东南'] gives 东南.
  const pick = (_type: string, [picked = '']: string[]) => setFacing(picked);
  return (
    <Example title="PickerShow, TypePickerShow">
      <ValueCell title="朝向" value={facing} onPress={() => PickerShow(facings, 'facing', [facing], pick)} />
      <ValueCell
        title="主卧朝向"
        value={facing}
        onPress={() => TypePickerShow(facings, 'facing', '主卧朝向', [facing], pick)}
      />
    </Example>
  );
}

/**
 * The starting values differ in form on purpose of display: the birthday has an unpadded month,
 * the viewing time is padded and has a clock part, and the arrival is empty.
 */
function Dates() {
  const [birthday, setBirthday] = useState('1990-2-28');
  const [arrival, setArrival] = useState('');
  const [viewing, setViewing] = useState('2026-03-03 09:05');
  const [period, setPeriod] = useState('');
  // The two pickers run in sequence: the end picker opens inside the callback of the start picker
  // and is handed the chosen start. The period is set only in the inner callback, so it keeps its
  // old value if the second picker yields no result. Parts are joined without padding, so 2026, 3,
  // 1 and 2026, 3, 9 give 2026-3-1 ~ 2026-3-9.
  const choosePeriod = () =>
    StartPickerShow(dateLists.Date(), 'start', undefined, (_, start) =>
      EndPickerShow(dateLists.Date(), 'end', start, (_, end) =>
        setPeriod(`${start.join('-')} ~ ${end.join('-')}`),
      ),
    );
  return (
    <Example title="DateCell, DateTimeCell">
      <DateCell title="生日" days="BirthdayDate" value={birthday} onChange={setBirthday} />
      <DateTimeCell title="到访日期" isRequired isFuture value={arrival} onChange={setArrival} />
      <DateTimeCell title="带看时间" isRequired canClear value={viewing} onChange={setViewing} />
      <ValueCell title="活动时间" value={period} onPress={choosePeriod} />
    </Example>
  );
}

/**
 * The cells differ in what they store: sex holds the option text itself, papers holds option
 * values, and wish holds a number that starts at 0.
 */
function Choices() {
  const [sex, setSex] = useState('');
  const [wish, setWish] = useState(0);
  // The values are positions in the options list, so [0] starts with 合同图片 checked.
  const [papers, setPapers] = useState<number[]>([0]);
  const [isOpen, setOpen] = useState(false);
  return (
    <Example title="ChooseCell, ChecksCell, StarRatingCell, SwitchCell">
      <ChooseCell title="性别" isRequired options={['男', '女']} value={sex} onChange={setSex} />
      <ChecksCell
        title="上传协议"
        isRequired
        options={['合同图片', '合同PDF', '楼盘进场函'].map((text, value) => ({ value, text }))}
        value={papers}
        onChange={setPapers}
      />
      <StarRatingCell title="客户意愿" isRequired value={wish} onChange={setWish} hint="三颗星：近期购买" />
      <SwitchCell title="对外展示" value={isOpen} onChange={setOpen} />
    </Example>
  );
}

/**
 * The first cell is editable and limited to 50 characters. The second is read-only and therefore
 * needs no onChange.
 */
function Remarks() {
  const [remark, setRemark] = useState('');
  return (
    <Example title="FormInputCell">
      <FormInputCell title="备注" isRequired maxLength={50} value={remark} onChange={setRemark} />
      <FormInputCell
        title="楼盘优惠"
        isTwoLine
        isReadOnly
        value="全款九八折，按揭九九折，老带新送两年物业费；以上优惠不同享，最终解释权归开发商所有"
      />
    </Example>
  );
}

/**
 * The dialog is an element returned by the hook and must stay in the rendered output, or the
 * question could not appear.
 */
function Leaving() {
  const [note, setNote] = useState('');
  // Any non-empty note counts as unsaved, even a single space; deleting the text makes the form
  // count as unchanged again. The button goes through backClick so that the guard can act before
  // leaving.
  const { backClick, leaveDialog } = useLeaveGuard(note !== '', { question: UNSAVED_QUESTION });
  return (
    <Example title="useLeaveGuard">
      <InputCell title="跟进" value={note} onChange={setNote} />
      <Button text="返回" style={styles.back} onPress={backClick} />
      {leaveDialog}
    </Example>
  );
}

const styles = StyleSheet.create({ back: { margin: scaleSize(24) } });
