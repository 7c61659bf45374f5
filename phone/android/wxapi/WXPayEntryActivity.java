package PACKAGE.wxapi;

import ee.forgr.plugin.capacitor_wechat.WechatResponseActivity;

/** WeChat looks for this name beside the application's own. */
public class WXPayEntryActivity extends WechatResponseActivity {}
