package com.tovima.network;

import android.content.Context;

import com.facebook.react.modules.network.OkHttpClientProvider;

import java.io.File;
import java.io.IOException;

import okhttp3.Cache;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Sends what creates something only once. When the line breaks after a request has gone out, the
 * client would send it again by itself, and nobody would know that the back end has made two.
 */
public final class PostsOnce implements Interceptor {
  public static void install(Context context) {
    // Requests and pictures have clients of their own; two caches in one folder would spoil each other.
    Cache cache = new Cache(new File(context.getCacheDir(), "http-cache"), 10 * 1024 * 1024);
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .cache(cache)
                .addInterceptor(new PostsOnce())
                .build());
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null || !"POST".equals(request.method())) return chain.proceed(request);
    return chain.proceed(request.newBuilder().post(new OneShot(body)).build());
  }

  private static final class OneShot extends RequestBody {
    private final RequestBody body;

    OneShot(RequestBody body) {
      this.body = body;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }

    @Override
    public boolean isOneShot() {
      return true;
    }
  }
}
